import type { RewardPlace } from './places';
import { type AdUse, useAdUnit } from './useAdUnit';

/** An ad that the player watches for a reward, which `onAdEnd` grants. */
export const useRewardedAd = (use: AdUse & { ad: RewardPlace }) => {
  const unit = useAdUnit('rewarded', use);
  return {
    /** Also true for players without ads. Asks for one to be loaded when there is none. */
    isRewardedAdReady: unit.isReady,
    checkShowingAdPossible: unit.checkShowingAdPossible,
    displayRewardedAd: unit.display,
    showAdOrGoOn: () => unit.showOrGoOn(),
    clearListener: unit.clearListener,
  };
};
