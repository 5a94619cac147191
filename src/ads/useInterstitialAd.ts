import { type AdPlace, useAdUnit } from './useAdUnit';

/** An ad between two steps, as often as the server wants it at this place. */
export const useInterstitialAd = ({
  adProbability = 0,
  ...place
}: AdPlace & { adProbability?: number }) => {
  const { checkShowingAdPossible, display } = useAdUnit('interstitial', place);
  return {
    checkShowingAdPossible: async () =>
      (await checkShowingAdPossible()) && Math.random() < adProbability,
    displayInterstitialAd: display,
  };
};
