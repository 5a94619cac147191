import { useAuth } from '../contexts/AuthContext';
import { Translator } from '../i18n/Translator';
import { tell } from '../kit/utils/tell';
import type { PictureSource } from '../platform/contract';
import type { RewardPlace } from './places';
import { useRewardedAd } from './useRewardedAd';

interface WatchedReward {
  ad: RewardPlace;
  onReward: () => void;
  /** There was no ad, it failed, or it was closed too soon. The player has been told so. */
  onMiss?: () => void;
}

/** A reward that only an ad watched to its end pays. Players without ads get it at once. */
export const useWatchedReward = ({ ad, onReward, onMiss }: WatchedReward) => {
  const { isSkipAd } = useAuth().adProbabilities;
  const miss = (wasShown: boolean) => {
    onMiss?.();
    tell(Translator.t(wasShown ? 'WatchToTheEnd' : 'RetryMessage'));
  };
  const { isRewardedAdReady, displayRewardedAd } = useRewardedAd({
    ad,
    onAdEnd: (isWatched, wasShown) => (isWatched ? onReward() : miss(wasShown)),
  });
  /** `prize`: the picture of what the ad pays. */
  return async (prize?: PictureSource) => {
    if (isSkipAd) onReward();
    else if (await isRewardedAdReady()) displayRewardedAd(prize);
    else miss(false);
  };
};
