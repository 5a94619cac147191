import type { PictureSource } from '../../platform/contract';
import { isLineAlive } from '../../platform/lineBack';
import { Pictures } from '../../platform/pictures';
import { waitFor } from './waitFor';

/** However long a tunnel is. Resolves to false when the player would rather go home. */
export const bringPictures = async (
  sources: readonly (PictureSource | null | undefined)[],
): Promise<boolean> => {
  const arrival = Pictures.preload(sources).then(() => true);
  return (await waitFor(arrival, { isComing: isLineAlive })) ?? false;
};
