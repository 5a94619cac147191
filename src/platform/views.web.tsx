import { StyleSheet, View, type ViewStyle } from 'react-native';
import type * as Contract from './contract';
import { type Place, placeOf, takeOver, usePlace } from './placement';
import { toStage } from './stage';

/** In a browser a view's handle is its DOM element. */
const elementOf = (view: unknown) => view as HTMLElement | null | undefined;

/** Not translate3d: that makes a compositor layer for every view. */
const transformOf = ({ left, top, rotation, scaleX, scaleY }: Place) => {
  const move = `translate(${left}px,${top}px)`;
  const turn = rotation === 0 ? '' : ` rotate(${rotation}deg)`;
  return scaleX === 1 && scaleY === 1 ? move + turn : `${move}${turn} scale(${scaleX},${scaleY})`;
};

/** Else the browser goes on drawing the frames of a moving picture that can't be seen. */
const visibilityOf = ({ opacity }: Place) => (opacity === 0 ? 'hidden' : undefined);

/** With its element's style, which costs time to ask for in every frame. */
type StyledPlace = Place & { style?: CSSStyleDeclaration };

export const Views: Contract.Views = {
  place(view, placement) {
    const element = elementOf(view);
    if (!element) return;
    const place: StyledPlace = placeOf(element);
    const { width, height, opacity, zIndex } = place;
    if (!takeOver(place, placement)) return;
    place.style ??= element.style;
    const { style } = place;
    style.transform = transformOf(place);
    if (place.width !== width) style.width = `${place.width}px`;
    if (place.height !== height) style.height = `${place.height}px`;
    if (place.opacity !== opacity) {
      style.opacity = String(place.opacity);
      style.visibility = visibilityOf(place) ?? '';
    }
    if (place.zIndex !== zIndex) style.zIndex = String(place.zIndex);
  },
  async measure(view) {
    const element = elementOf(view);
    if (!element?.isConnected) return null;
    const box = element.getBoundingClientRect();
    const start = toStage(box.left, box.top);
    const end = toStage(box.right, box.bottom);
    return { ...start, width: end.x - start.x, height: end.y - start.y };
  },
};

export const PlacedView = ({
  at,
  ref,
  isOnePicture,
  style,
  ...props
}: Contract.PlacedViewProps) => {
  const [place, own] = usePlace(at, ref);
  const { width, height, opacity, zIndex } = place;
  const willChange = isOnePicture ? 'transform' : undefined;
  const look = { opacity, visibility: visibilityOf(place), willChange };
  const placed = { width, height, zIndex, transform: transformOf(place) };
  return <View {...props} ref={own} style={[style, styles.placed, placed, look as ViewStyle]} />;
};

const styles = StyleSheet.create({ placed: { position: 'absolute', left: 0, top: 0 } });
