import { useEffect } from 'react';
import type { PictureSource, PictureUse } from '../../platform/contract';
import { Pictures } from '../../platform/pictures';
import { useIsOnTop } from './useIsOnTop';
import { useLatest } from './useLatest';

/**
 * Fetches what this screen will show in a moment, as soon as all is there that it shows now. Whatever is left
 * when another screen covers it waits until the player is back.
 */
export const usePicturesAhead = (
  sources: readonly (PictureSource | null | undefined)[],
  use?: PictureUse,
): void => {
  const latest = useLatest(sources);
  const names = JSON.stringify(sources);
  const isOnTop = useIsOnTop();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the list is made anew at every drawing
  useEffect(() => {
    if (isOnTop) return Pictures.ahead(latest.current, use);
  }, [names, latest, use, isOnTop]);
};
