import { useEffect } from 'react';
import type { SoundAhead } from '../../platform/contract';
import { Sounds } from '../../platform/sounds';

/** Fetches what will be heard in a moment. Else a browser would drop it as late, the first time. */
export const useSoundsAhead = (
  sources: readonly (string | null | undefined)[],
  use?: SoundAhead,
): void => {
  const names = JSON.stringify([...new Set(sources)]);
  useEffect(() => Sounds.ahead(JSON.parse(names), use), [names, use]);
};
