import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';

/** No door in the house is larger: in this size they are fetched. */
export const HOUSE_DOOR = { width: 0.18 * SCREEN_HEIGHT, height: 0.18 * SCREEN_HEIGHT };

/** A door from close by. */
export const DOOR_WIDTH = Math.min(0.9 * SCREEN_WIDTH, 700);
export const DOOR_HEIGHT = 0.8 * DOOR_WIDTH;
