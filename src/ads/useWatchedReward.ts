import { useAuth } from '../contexts/AuthContext';
import type { AdNames } from './reportAdImpression';
import { useRewardedAd } from './useRewardedAd';

interface WatchedReward extends AdNames {
  onReward: () => void;
  /** There was no ad, it failed, or it was closed too soon. */
  onMiss: () => void;
}

/** A reward that only an ad watched to its end pays. Players without ads get it at once. */
export const useWatchedReward = ({ onReward, onMiss, ...names }: WatchedReward) => {
  const { isSkipAd } = useAuth().adProbabilities;
  const { isRewardedAdReady, displayRewardedAd } = useRewardedAd({
    ...names,
    onAdEnd: (isWatched) => (isWatched ? onReward() : onMiss()),
  });
  return async () => {
    if (isSkipAd) onReward();
    else if (await isRewardedAdReady()) displayRewardedAd();
    else onMiss();
  };
};
