import { usePicturesAhead } from '../../kit/hooks/usePicturesAhead';
import { cfImage } from '../../kit/utils/cfImage';
import { openOn, type Stand } from './Container';
import { SEEN } from './picturesOn';

/**
 * Fetches what the first touch at a counter shows, while the opening scene still plays: else the music, which is asked
 * for after it, would have the line by then.
 */
export const useFirstHelpings = (stands: readonly Stand<unknown>[]): void =>
  usePicturesAhead(
    openOn(stands.slice(0, SEEN)).flatMap((container) => [
      container.helping.picture,
      cfImage(container.pictures.taken, container),
    ]),
    'hidden',
  );
