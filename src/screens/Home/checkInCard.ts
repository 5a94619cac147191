import { SCREEN_WIDTH } from '../../kit/layout';

/** The card of the daily check-in. */
export const CARD_WIDTH = Math.min(0.9 * SCREEN_WIDTH, 600);
export const CARD_HEIGHT = (CARD_WIDTH * 177) / 133;
