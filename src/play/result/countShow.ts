import { Store } from '../../platform/store';

type Count =
  'glacetteCount' | 'convenienceCount' | 'deliveryCount' | 'tycoonCount' | 'fanSignGameCount';

/** One more finished show of this kind: ad reports say how many there were. */
export const countShow = async (counter: Count) =>
  Store.set(counter, String(Number(await Store.get(counter)) + 1));
