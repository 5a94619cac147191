import { act } from '@testing-library/react';
import { vi } from 'vitest';
import { toStage } from '../src/platform/stage';

type Place = [x: number, y: number];

const origin = toStage(0, 0);

const STEP = 50;

/** Time in the game, which draws itself anew after every step. Needs fake timers. */
export const pass = async (ms: number) => {
  for (let left = ms; left > 0; left -= STEP) {
    await act(() => vi.advanceTimersByTimeAsync(Math.min(STEP, left)));
  }
};

const point = (element: Element, type: string, [x, y]: Place) => {
  HTMLDocument.prototype.elementsFromPoint = () => [element];
  const event = new MouseEvent(type, { bubbles: true, button: 0 });
  Object.assign(event, { pointerId: 1, pageX: x - origin.x, pageY: y - origin.y });
  act(() => void element.dispatchEvent(event));
};

/** A finger on the stage that comes down on an element and keeps it. */
export const touch = (element: Element) => {
  let at: Place = [0, 0];
  point(element, 'pointerdown', at);
  return {
    move: async (...places: Place[]) => {
      for (const place of places) {
        at = place;
        point(element, 'pointermove', at);
        await pass(STEP);
      }
    },
    lift: () => point(element, 'pointerup', at),
    /** The system takes it away. */
    lose: () => point(element, 'pointercancel', at),
  };
};

/** A finger that comes down beside an element, and slides onto it. */
export const slideOnto = (element: Element, at: Place = [0, 0]) => {
  point(document.body, 'pointerdown', at);
  point(element, 'pointermove', at);
};
