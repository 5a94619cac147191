import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';

export const PLAYER_SIZE = 0.08 * SCREEN_HEIGHT;
/** Layout units per millisecond. */
export const PLAYER_SPEED = 0.3;
export const PLAYER_INITIAL_X = SCREEN_WIDTH / 2;
export const PLAYER_INITIAL_Y = SCREEN_HEIGHT / 2;

export const FOOD_SIZE = 0.05 * SCREEN_HEIGHT;
export const FOOD_COUNT = 5;

/** Where the centre of a food may lie. */
export const GAME_AREA = {
  minX: FOOD_SIZE,
  maxX: SCREEN_WIDTH - FOOD_SIZE,
  minY: 0.1 * SCREEN_HEIGHT,
  maxY: 0.9 * SCREEN_HEIGHT,
};
