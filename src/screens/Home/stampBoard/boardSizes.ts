import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';

const isWide = SCREEN_WIDTH / SCREEN_HEIGHT >= 375 / 667;

export const BOARD_WIDTH = isWide ? Math.min(0.83 * SCREEN_WIDTH, 600) : 0.9 * SCREEN_WIDTH;
export const BOARD_HEIGHT = (BOARD_WIDTH * 1720) / 1237;

/** The place of a day. */
export const DAY = { width: 0.14 * BOARD_WIDTH, height: 0.14 * BOARD_WIDTH };
