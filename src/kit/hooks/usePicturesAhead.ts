import { useEffect } from 'react';
import type { PictureSource } from '../../platform/contract';
import { Pictures } from '../../platform/pictures';
import { useLatest } from './useLatest';

/** Fetches what this screen will show in a moment, as soon as all is there that it shows now. */
export const usePicturesAhead = (sources: readonly (PictureSource | null | undefined)[]): void => {
  const latest = useLatest(sources);
  const names = JSON.stringify(sources);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the list is made anew at every drawing
  useEffect(() => Pictures.ahead(latest.current), [names, latest]);
};
