import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';

const COUNTER_HEIGHT = 0.35 * SCREEN_HEIGHT;

/** The counter stands on the lower edge. */
export const COUNTER = { width: (COUNTER_HEIGHT * 266) / 179, height: COUNTER_HEIGHT };
export const COUNTER_TOP = SCREEN_HEIGHT - COUNTER_HEIGHT;

/** With its middle. A package is read within half its height around that. */
export const LASER = {
  x: SCREEN_WIDTH / 2,
  y: 0.61 * SCREEN_HEIGHT,
  width: 0.35 * SCREEN_HEIGHT,
  height: 0.1 * SCREEN_HEIGHT,
};
