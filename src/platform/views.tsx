import { StyleSheet, View, type ViewStyle } from 'react-native';
import type * as Contract from './contract';
import { type Place, placeOf, takeOver, usePlace } from './placement';
import { toStage } from './stage';

const styleOf = (place: Place): ViewStyle => ({
  width: place.width,
  height: place.height,
  opacity: place.opacity,
  zIndex: place.zIndex,
  transform: [
    { translateX: place.left },
    { translateY: place.top },
    { rotate: `${place.rotation}deg` },
    { scaleX: place.scaleX },
    { scaleY: place.scaleY },
  ],
});

export const Views: Contract.Views = {
  place(view, placement) {
    if (!view) return;
    const place = placeOf(view);
    if (takeOver(place, placement)) view.setNativeProps({ style: styleOf(place) });
  },
  measure: (view) =>
    new Promise((resolve) => {
      if (!view) return resolve(null);
      view.measureInWindow((x, y, width, height) => {
        const start = toStage(x, y);
        const end = toStage(x + width, y + height);
        resolve({ ...start, width: end.x - start.x, height: end.y - start.y });
      });
    }),
};

export const PlacedView = ({
  at,
  ref,
  isOnePicture,
  style,
  ...props
}: Contract.PlacedViewProps) => {
  const [place, own] = usePlace(at, ref);
  return (
    <View
      {...props}
      ref={own}
      renderToHardwareTextureAndroid={isOnePicture}
      shouldRasterizeIOS={isOnePicture}
      style={[style, styles.placed, styleOf(place)]}
    />
  );
};

const styles = StyleSheet.create({ placed: { position: 'absolute', left: 0, top: 0 } });
