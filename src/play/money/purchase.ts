import { pauseExecution } from '../../kit/utils/pauseExecution';
import { untilAnswered } from '../../kit/utils/untilAnswered';

/** How long a player who has paid waits for fresh numbers. */
const LONGEST_WAIT = 3000;

/** Whether the server has sold it. A request without an answer was no sale as far as anyone knows. */
export const isSold = async (
  order: () => Promise<{ statusCode: number }>,
  soldCode: number,
): Promise<boolean> => {
  try {
    const { statusCode } = await untilAnswered(order);
    return statusCode === soldCode;
  } catch (error) {
    console.warn((error as Error).message);
    return false;
  }
};

/**
 * After a purchase: brings what it has changed onto the screen. The purchase stands whatever becomes
 * of this, so it never rejects, and a slow server finishes it later.
 */
export const refreshAfterSale = async (...refreshes: (() => Promise<unknown>)[]): Promise<void> => {
  const all = refreshes.map((refresh) =>
    untilAnswered(refresh).catch(({ message }: Error) => console.warn(message)),
  );
  await Promise.race([Promise.all(all), pauseExecution(LONGEST_WAIT)]);
};
