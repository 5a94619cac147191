import type { ConvenienceFood } from '../../api/ConvenienceAPI';
import { SCREEN_HEIGHT } from '../../kit/layout';
import type { TableSettings } from '../../play/table/EatingTable';
import { EATING_WAYS } from '../../play/table/eatingWays';
import { tablePlace as at } from '../../play/table/tablePlace';

/** The table's picture has a mat for each of them. */
const FIVE = [
  at(-0.15, 0.65),
  at(0, 0.63),
  at(0.15, 0.65),
  at(-0.09, 0.8, 1.2),
  at(0.09, 0.8, 1.2),
];

/** At the first place a big food would hang over the edge of the screen. */
const ALONE = [at(0, 0.72)];

/** The front row covers the back row, and the middle of that lies behind its neighbours. */
export const LAYERS = [10, 9, 10, 11, 11];

export const TABLE = {
  top: 0.55 * SCREEN_HEIGHT,
  height: 0.45 * SCREEN_HEIGHT,
  width: (0.45 * SCREEN_HEIGHT * 1561) / 1046,
};

export const storeTable = (foods: readonly ConvenienceFood[]): TableSettings => ({
  character: { y: 0.43, size: 0.35 },
  lift: 0.15,
  places: foods.length === 1 ? ALONE : FIVE,
  ways: EATING_WAYS,
  isPacked: true,
});
