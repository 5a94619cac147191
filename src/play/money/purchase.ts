import { pauseExecution } from '../../kit/utils/pauseExecution';
import { waitFor } from '../../kit/utils/waitFor';
import { untilAnswered } from '../../platform/untilAnswered';

/** Is late for whoever asks for it only then: to be fetched while the offer is read. */
export const SOLD_SOUND = 'purchase_success.mp3';

/** How long a player who has paid waits for fresh numbers. */
const LONGEST_WAIT = 3000;

/**
 * Whether the server has sold it. Undefined when the player went home before anyone knew: then `refresh`
 * follows its answer.
 */
export const isSold = async (
  order: Promise<{ statusCode: number }>,
  soldCode: number,
  refresh: () => Promise<unknown>,
): Promise<boolean | undefined> => {
  try {
    const sale = await waitFor(order, { whenLate: refresh });
    return sale && sale.statusCode === soldCode;
  } catch (error) {
    console.warn((error as Error).message);
    return false;
  }
};

/**
 * After a purchase: brings what it has changed onto the screen. The purchase stands whatever becomes
 * of this, so it never rejects, and a slow server or a bad line finishes it later.
 */
export const refreshAfterSale = async (...refreshes: (() => Promise<unknown>)[]): Promise<void> => {
  const all = refreshes.map((refresh) =>
    untilAnswered(refresh).catch(({ message }: Error) => console.warn(message)),
  );
  await Promise.race([Promise.all(all), pauseExecution(LONGEST_WAIT)]);
};
