import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';
import type { TablePlace } from './TableFoodEntity';

/** In parts of the screen's height: `x` from the middle, `y` from the top. */
export const tablePlace = (x: number, y: number, scale = 1): TablePlace => ({
  x: SCREEN_WIDTH / 2 + x * SCREEN_HEIGHT,
  y: y * SCREEN_HEIGHT,
  scale,
});

/** Two at the back, and one before them that is larger. */
export const THREE_PLACES = [
  tablePlace(-0.115, 0.62),
  tablePlace(0, 0.77, 1.2),
  tablePlace(0.115, 0.62),
];
