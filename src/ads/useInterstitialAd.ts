import { type AdPlace, useAdUnit } from './useAdUnit';

/** An ad between two steps, as often as the server wants it at this place. */
export const useInterstitialAd = ({
  adProbability = 0,
  ...place
}: AdPlace & { adProbability?: number }) => {
  const unit = useAdUnit('interstitial', place);
  const checkShowingAdPossible = async () =>
    (await unit.checkShowingAdPossible()) && Math.random() < adProbability;
  return {
    checkShowingAdPossible,
    displayInterstitialAd: unit.display,
    showAdOrGoOn: () => unit.showOrGoOn(checkShowingAdPossible),
  };
};
