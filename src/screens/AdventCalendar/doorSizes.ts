import { SCREEN_WIDTH } from '../../kit/layout';

/** A door from close by. */
export const DOOR_WIDTH = Math.min(0.9 * SCREEN_WIDTH, 700);
export const DOOR_HEIGHT = 0.8 * DOOR_WIDTH;
