import { type RefObject, useEffect } from 'react';
import { isTaken } from './browserTouches';
import type * as Contract from './contract';
import { toStage } from './stage';

/** Less is a press. */
const THRESHOLD = 6;
/** What is left of the speed after a millisecond. */
const GLIDE = 0.995;

/** Browsers let a finger drag a list, but no mouse, and the wheel only scrolls vertically. */
export const useMouseScroll = (
  list: RefObject<Contract.Scrollable | null>,
  { locked = false, vertical = false }: Contract.MouseScroll = {},
): void => {
  useEffect(() => {
    const element = list.current?.getScrollableNode() as HTMLElement | undefined;
    if (!element || locked) return;
    const closing = new AbortController();
    const { signal } = closing;
    const side = vertical ? 'scrollTop' : 'scrollLeft';
    const placeOf = (event: PointerEvent) =>
      toStage(event.clientX, event.clientY)[vertical ? 'y' : 'x'];
    let last = { place: 0, time: 0 };
    let state: 'free' | 'pressed' | 'dragging' = 'free';
    let speed = 0;
    let moved = false;

    const glide = (before: number) =>
      requestAnimationFrame((now) => {
        if (signal.aborted || state !== 'free' || Math.abs(speed) < 0.02) return;
        element[side] -= speed * (now - before);
        speed *= GLIDE ** (now - before);
        glide(now);
      });

    element.addEventListener(
      'pointerdown',
      (event) => {
        if (event.pointerType !== 'mouse' || event.button !== 0) return;
        last = { place: placeOf(event), time: event.timeStamp };
        state = 'pressed';
        speed = 0;
        moved = false;
      },
      { signal },
    );
    window.addEventListener(
      'pointermove',
      (event) => {
        if (state === 'free' || isTaken(event)) return;
        const way = placeOf(event) - last.place;
        if (state === 'pressed' && Math.abs(way) < THRESHOLD) return;
        state = 'dragging';
        moved = true;
        element[side] -= way;
        speed = way / Math.max(1, event.timeStamp - last.time);
        last = { place: placeOf(event), time: event.timeStamp };
      },
      { signal },
    );
    window.addEventListener(
      'pointerup',
      (event) => {
        if (state === 'dragging' && event.timeStamp - last.time < 50) glide(performance.now());
        state = 'free';
      },
      { signal },
    );
    // The item under the mouse was dragged, not pressed.
    element.addEventListener('click', (event) => moved && event.stopPropagation(), {
      signal,
      capture: true,
    });
    element.addEventListener(
      'wheel',
      (event) => {
        if (vertical || Math.abs(event.deltaX) >= Math.abs(event.deltaY)) return;
        event.preventDefault();
        element.scrollLeft += event.deltaY;
      },
      { signal, passive: false },
    );
    return () => closing.abort();
  }, [list, locked, vertical]);
};
