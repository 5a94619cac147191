import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import type { FruitListPlace } from '../../../play/skewer/fruits/FruitList';
import type { ThreadingSettings } from '../../../play/skewer/threading/ThreadingSettings';

/** Everything is smaller than in the kitchen for one. */
export const GLACETTE_SIZE_FIX = 0.8;
const STICK_HEIGHT = 0.65 * SCREEN_HEIGHT * GLACETTE_SIZE_FIX;
export const STICK_LEFT_MOVE_AMOUNT = 0.03 * SCREEN_HEIGHT;
export const STICK_MOVE_UP_AMOUNT = 0.12 * SCREEN_HEIGHT;
export const STICK_LEFT_MOVE_DURATION = 1000;
/** The player's skewer leans so far to the right, and the guest's to the left. */
export const CROSS_DEGREE = 15;

/** Above the kitchen, where both stand in the guest's room. */
export const ROOM_HEIGHT = 0.25 * SCREEN_HEIGHT;

export const FRUIT_LIST: FruitListPlace = {
  top: 0.33 * SCREEN_HEIGHT,
  width: 0.24 * SCREEN_WIDTH,
  height: 0.55 * SCREEN_HEIGHT,
};

export const THREADING: ThreadingSettings = {
  stick: {
    x: 0.5 * SCREEN_WIDTH + 0.03 * SCREEN_HEIGHT,
    y: 0.63 * SCREEN_HEIGHT,
    width: 0.03 * STICK_HEIGHT,
    height: STICK_HEIGHT,
  },
  entryDepth: 0.1 * STICK_HEIGHT,
  turningSide: 0.2 * SCREEN_HEIGHT * GLACETTE_SIZE_FIX,
  fruitScale: GLACETTE_SIZE_FIX,
  finish: {
    left: STICK_LEFT_MOVE_AMOUNT,
    up: STICK_MOVE_UP_AMOUNT,
    degrees: CROSS_DEGREE,
    duration: STICK_LEFT_MOVE_DURATION,
  },
  celebration: 800,
};
