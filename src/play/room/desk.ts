import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';

/** The desk, and the layer of the pet that stands on its edge. */
export const DESK = {
  left: 0,
  top: 0.455 * SCREEN_HEIGHT,
  width: SCREEN_WIDTH,
  height: 0.55 * SCREEN_HEIGHT,
};
