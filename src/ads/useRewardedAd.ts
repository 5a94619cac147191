import { type AdPlace, useAdUnit } from './useAdUnit';

/** An ad that the player watches for a reward, which `onAdEnd` grants. */
export const useRewardedAd = (place: AdPlace) => {
  const { isReady, checkShowingAdPossible, display, clearListener } = useAdUnit('rewarded', place);
  return {
    /** Also true for players without ads: asks for one to be loaded when there is none. */
    isRewardedAdReady: isReady,
    checkShowingAdPossible,
    displayRewardedAd: display,
    clearListener,
  };
};
