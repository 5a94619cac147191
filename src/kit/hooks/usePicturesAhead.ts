import { useEffect } from 'react';
import type { PictureSource, PictureUse } from '../../platform/contract';
import { Pictures } from '../../platform/pictures';
import { useLatest } from './useLatest';

/** Fetches what this screen will show in a moment, as soon as all is there that it shows now. */
export const usePicturesAhead = (
  sources: readonly (PictureSource | null | undefined)[],
  use?: PictureUse,
): void => {
  const latest = useLatest(sources);
  const names = JSON.stringify(sources);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the list is made anew at every drawing
  useEffect(() => Pictures.ahead(latest.current, use), [names, latest, use]);
};
