import type { ConvenienceFood } from '../../api/ConvenienceAPI';
import type { TableSettings } from '../table/EatingTable';
import { EATING_WAYS } from '../table/eatingWays';
import { FIVE_PLACES } from '../table/fivePlaces';
import { tablePlace as at } from '../table/tablePlace';

/** At the first place a big food would hang over the edge of the screen. */
const ALONE = [at(0, 0.72)];

export const storeTable = (foods: readonly ConvenienceFood[]): TableSettings => ({
  character: { y: 0.43, size: 0.35 },
  lift: 0.15,
  places: foods.length === 1 ? ALONE : FIVE_PLACES,
  ways: EATING_WAYS,
  isPacked: true,
});
