import { Store } from '../../platform/store';

/** One more finished show of this kind: ad reports say how many there were. */
export const countShow = async (counter: 'convenienceCount' | 'deliveryCount') =>
  Store.set(counter, String(Number(await Store.get(counter)) + 1));
