import type { RefObject } from 'react';
import type { GestureResponderEvent, View, ViewProps } from 'react-native';
import type { Point } from './contract';
import { type Taker, Touches } from './Touches';

const touches = new Touches();
const slideViews = new Map<Taker, RefObject<View | null>>();

type Rectangle = { left: number; top: number; right: number; bottom: number };

const covers = (view: View | null, { x, y }: Point) => {
  if (!view) return false;
  const box = (view as unknown as { getBoundingClientRect(): Rectangle }).getBoundingClientRect();
  return x >= box.left && x < box.right && y >= box.top && y < box.bottom;
};

const forEachChanged = (
  { nativeEvent }: GestureResponderEvent,
  act: (id: number, at: Point) => void,
) => {
  for (const { identifier, pageX, pageY } of nativeEvent.changedTouches) {
    act(Number(identifier), { x: pageX, y: pageY });
  }
};

/** Offers the new touches of an event to a view. True when it took one. */
export const offerTouches = (event: GestureResponderEvent, taker?: Taker): boolean => {
  let taken = false;
  forEachChanged(event, (id, at) => {
    if (!touches.isOwned(id)) taken = touches.begin(id, at, taker ? [taker] : []) || taken;
  });
  return taken;
};

export const addSlideView = (taker: Taker, view: RefObject<View | null>) => {
  slideViews.set(taker, view);
  return () => {
    slideViews.delete(taker);
  };
};

export const closeTaker = (taker: Taker) => touches.cancel(taker);

/** The stage hears of every touch, wherever it began, and follows it to its end. */
export const stageTouches: ViewProps = {
  onStartShouldSetResponderCapture(event) {
    // A first finger: whatever else is still known has ended unheard.
    if (event.nativeEvent.touches.length === 1) touches.cancel();
    return false;
  },
  onStartShouldSetResponder: (event) => offerTouches(event),
  onTouchMove: (event) =>
    forEachChanged(event, (id, at) =>
      touches.move(id, at, () =>
        [...slideViews].filter(([, view]) => covers(view.current, at)).map(([taker]) => taker),
      ),
    ),
  onTouchEnd: (event) => forEachChanged(event, (id, at) => touches.end(id, at, false)),
  onTouchCancel: (event) => forEachChanged(event, (id, at) => touches.end(id, at, true)),
};
