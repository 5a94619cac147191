import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';

export const CATCH_PHOTO_GAME_LAYOUT = {
  SCREEN_HEIGHT,
  SCREEN_WIDTH,
  /** Of the camera at the lower edge. */
  BOTTOM_HEIGHT: 0.25 * SCREEN_HEIGHT,
  BUTTON_SIZE: 0.09 * SCREEN_HEIGHT,
};

const HOLE_WIDTH = 0.26 * SCREEN_HEIGHT;

/** The finder's frame, in which the street is sharp. */
export const CATCH_PHOTO_GAME_HOLE = {
  WIDTH: HOLE_WIDTH,
  HEIGHT: 0.41 * SCREEN_HEIGHT,
  LEFT: (SCREEN_WIDTH - HOLE_WIDTH) / 2,
  TOP: 0.24 * SCREEN_HEIGHT,
};

/** `TIMER_DURATION` ms after a round's start the shutter falls by itself. */
export const CATCH_PHOTO_GAME_CONFIG = { MAX_ROUNDS: 8, TIMER_DURATION: 6000 };
