import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';

export const BAR = {
  top: 0.92 * SCREEN_HEIGHT,
  width: 0.85 * SCREEN_WIDTH,
  height: 0.03 * SCREEN_HEIGHT,
};

/** Above the food on the table, and below what is in the hand. */
export const GAUGE_LAYER = 40;
