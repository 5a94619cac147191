import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';
import { tablePlace as at } from './tablePlace';

/** The table's picture has a mat for each of them. */
export const FIVE_PLACES = [
  at(-0.15, 0.65),
  at(0, 0.63),
  at(0.15, 0.65),
  at(-0.09, 0.8, 1.2),
  at(0.09, 0.8, 1.2),
];

/** The front row covers the back row, and the middle of that lies behind its neighbours. */
export const FIVE_LAYERS = [10, 9, 10, 11, 11];

export const TABLE = {
  top: 0.55 * SCREEN_HEIGHT,
  height: 0.45 * SCREEN_HEIGHT,
  width: (0.45 * SCREEN_HEIGHT * 1561) / 1046,
};

export const tableStyle = {
  position: 'absolute',
  left: (SCREEN_WIDTH - TABLE.width) / 2,
  ...TABLE,
  zIndex: 1,
  pointerEvents: 'none',
} as const;
