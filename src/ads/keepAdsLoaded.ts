import { Ads } from '../platform/ads';
import type { AdKind } from '../platform/contract';

/** The wait begins with two seconds and doubles with every failure in a row, up to this many. */
const MOST_FAILURES = 6;

const keepLoaded = (kind: AdKind) => {
  const load = () => Ads.load(kind);
  let failures = 0;
  let retry: ReturnType<typeof setTimeout> | undefined;
  const offs = [
    Ads.on(kind, 'loaded', () => {
      failures = 0;
      clearTimeout(retry);
    }),
    Ads.on(kind, 'loadFailed', () => {
      failures += 1;
      // Screens ask for ads too. Their failures must not each begin a row of tries.
      clearTimeout(retry);
      retry = setTimeout(load, 1000 * 2 ** Math.min(MOST_FAILURES, failures));
    }),
    Ads.on(kind, 'closed', load),
    Ads.on(kind, 'displayFailed', load),
  ];
  load();
  return () => {
    clearTimeout(retry);
    for (const off of offs) off();
  };
};

/** From now on there is an ad of each kind in store, as far as the network has any. */
export const keepAdsLoaded = () => {
  const stops = [keepLoaded('interstitial'), keepLoaded('rewarded')];
  return () => {
    for (const stop of stops) stop();
  };
};
