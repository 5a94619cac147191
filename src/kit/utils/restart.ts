import { Device } from '../../platform/device';
import { untilAnswered } from '../../platform/untilAnswered';
import { pauseExecution } from './pauseExecution';
import { waitFor } from './waitFor';

/** Whatever lies over the screen has gone by then, in ms. */
const CLEARED = 300;

/**
 * The game begins anew as soon as there is a line: else a browser would put a complaint of its own in its
 * place. False when the player didn't wait for that.
 */
export const restart = async (): Promise<boolean> => {
  const isThere = await waitFor(untilAnswered(Device.findGame).then(() => true));
  if (!isThere) return false;
  // Browsers go on showing the old page until the new one has something to show.
  await pauseExecution(CLEARED);
  Device.restart();
  return true;
};
