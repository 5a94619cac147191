import type { TableSettings } from './EatingTable';
import { EATING_WAYS } from './eatingWays';
import { THREE_PLACES } from './tablePlace';

/** Three dishes at the streamer's own desk. */
export const DESK_TABLE: TableSettings = {
  character: { y: 0.4, size: 0.4 },
  lift: 0.15,
  places: THREE_PLACES,
  ways: EATING_WAYS,
};
