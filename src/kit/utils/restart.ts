import { untilAnswered } from '../../api/untilAnswered';
import { Device } from '../../platform/device';
import { waitFor } from './waitFor';

/** The game begins anew as soon as there is a line. False when the player didn't wait for that. */
export const restart = async (): Promise<boolean> => {
  let isWanted = true;
  const begin = async () => {
    if (isWanted) await Device.restart();
    return true;
  };
  isWanted = (await waitFor(untilAnswered(begin))) ?? false;
  return isWanted;
};
