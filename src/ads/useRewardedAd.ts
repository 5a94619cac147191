import { type AdPlace, useAdUnit } from './useAdUnit';

/** `onAdEnd` grants the reward: when the ad closes, watched to the end or not. */
export const useRewardedAd = (place: AdPlace) => {
  const { checkShowingAdPossible, display, clearListener } = useAdUnit('rewarded', place);
  return { checkShowingAdPossible, displayRewardedAd: display, clearListener };
};
