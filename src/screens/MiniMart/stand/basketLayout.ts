import { SCREEN_HEIGHT } from '../../../kit/layout';
import type { Point } from '../../../platform/contract';

const HEIGHT = 0.29 * SCREEN_HEIGHT;

export const BASKET = { width: (HEIGHT * 30) / 19, height: HEIGHT };
export const BASKET_TOP = 0.77 * SCREEN_HEIGHT - HEIGHT / 2;

export enum BasketSlotKey {
  TOP_LEFT = 'TOP_LEFT',
  TOP_CENTER = 'TOP_CENTER',
  TOP_RIGHT = 'TOP_RIGHT',
  BOTTOM_LEFT = 'BOTTOM_LEFT',
  BOTTOM_RIGHT = 'BOTTOM_RIGHT',
}

/** Its five hollows, in parts of it from the upper left corner, as they are read. */
export const BASKET_SLOTS: Readonly<Record<BasketSlotKey, Point>> = {
  TOP_LEFT: { x: 0.288, y: 0.306 },
  TOP_CENTER: { x: 0.501, y: 0.306 },
  TOP_RIGHT: { x: 0.715, y: 0.306 },
  BOTTOM_LEFT: { x: 0.355, y: 0.638 },
  BOTTOM_RIGHT: { x: 0.653, y: 0.638 },
};

/** The upper row ends here, in parts of the basket's height. What is held over one row never falls into the other. */
export const BASKET_HORIZONTAL_SPLIT = 0.4;
