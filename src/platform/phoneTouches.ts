import { createRef, type Ref } from 'react';
import type { GestureResponderEvent, View, ViewProps } from 'react-native';
import type { Off, Point } from './contract';
import { toStage } from './phoneStage';
import { type Taker, touches } from './Touches';
import { viewsAt } from './viewsAt';

const stage = createRef<View>();
const views = new Map<View, { taker: Taker; slideOn: boolean }>();

type Rectangle = { left: number; top: number; right: number; bottom: number };

const covers = (view: View, { x, y }: Point) => {
  const box = (view as unknown as { getBoundingClientRect(): Rectangle }).getBoundingClientRect();
  const [start, end] = [toStage(box.left, box.top), toStage(box.right, box.bottom)];
  return x >= start.x && x < end.x && y >= start.y && y < end.y;
};

const slideViewsAt = (at: Point) =>
  [...views]
    .filter(([view, { slideOn }]) => slideOn && covers(view, at))
    .map(([, { taker }]) => taker);

const forEachChanged = (
  { nativeEvent }: GestureResponderEvent,
  act: (id: number, at: Point) => void,
) => {
  for (const { identifier, pageX, pageY } of nativeEvent.changedTouches) {
    act(Number(identifier), toStage(pageX, pageY));
  }
};

/** Such a card lies over the whole stage: a finger that comes down on it slides onto nothing beneath. */
const isOnCard = (at: Point) =>
  viewsAt(stage.current, at).some(({ currentProps }) => currentProps.accessibilityViewIsModal);

/** Offers a first finger to a view. True when the view has taken a finger, and none was there before. */
export const offerTouches = (event: GestureResponderEvent, taker?: Taker): boolean => {
  const { touches: all, changedTouches } = event.nativeEvent;
  // What holds the others must not lose them: it may be a button.
  if (all.length > changedTouches.length) return false;
  let taken = false;
  forEachChanged(event, (id, at) => {
    if (!taker && isOnCard(at)) return;
    if (all.length === 1) touches.begin(id, at, taker ? [taker] : []);
    taken ||= taker !== undefined && touches.isOwned(id, taker);
  });
  return taken;
};

/** Offers a finger to the touch views at its place, from the innermost out to the first button. */
const offerByPlace = (event: GestureResponderEvent, id: number, at: Point) => {
  const takers: Taker[] = [];
  for (const { publicInstance, currentProps } of viewsAt(stage.current, at)) {
    const touchView = publicInstance && views.get(publicInstance);
    if (touchView) takers.push(touchView.taker);
    else if (
      currentProps.accessibilityViewIsModal ||
      currentProps.onStartShouldSetResponder?.(event)
    ) {
      if (takers.length === 0) return;
      break;
    }
  }
  touches.begin(id, at, takers);
};

export const addTouchView = (view: View, taker: Taker, slideOn: boolean): Off => {
  views.set(view, { taker, slideOn });
  return () => {
    views.delete(view);
  };
};

export const closeTaker = (taker: Taker) => touches.cancel(taker);

/** The stage hears of every touch, wherever it began, and follows it to its end. */
export const stageTouches: ViewProps & { ref: Ref<View> } = {
  ref: stage,
  onStartShouldSetResponderCapture(event) {
    // A first finger: whatever else is still known has ended unheard.
    if (event.nativeEvent.touches.length === 1) touches.cancel();
    // Android sends further fingers to the first one's view, and an iPhone tells each view of all that
    // come down together.
    else
      forEachChanged(event, (id, at) => {
        if (!touches.isOwned(id)) offerByPlace(event, id, at);
      });
    return false;
  },
  onStartShouldSetResponder: (event) => offerTouches(event),
  onTouchMove: (event) =>
    forEachChanged(event, (id, at) => touches.move(id, at, () => slideViewsAt(at))),
  onTouchEnd: (event) => forEachChanged(event, (id, at) => touches.end(id, at, false)),
  onTouchCancel: (event) => forEachChanged(event, (id, at) => touches.end(id, at, true)),
};
