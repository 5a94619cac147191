import { useAuth } from '../contexts/AuthContext';
import { type BreakPlace, placeOf } from './places';
import { type AdUse, useAdUnit } from './useAdUnit';

/** An ad between two steps, as often as the server wants it at this place. */
export const useInterstitialAd = (use: AdUse & { ad?: BreakPlace }) => {
  const { adProbabilities } = useAuth();
  const chance = use.ad && placeOf(use.ad).chance;
  const probability = chance === 'always' ? 1 : ((chance && adProbabilities[chance]) ?? 0);
  const unit = useAdUnit('interstitial', use);
  const checkShowingAdPossible = async () =>
    (await unit.checkShowingAdPossible()) && Math.random() < probability;
  return {
    checkShowingAdPossible,
    displayInterstitialAd: unit.display,
    showAdOrGoOn: () => unit.showOrGoOn(checkShowingAdPossible),
  };
};
