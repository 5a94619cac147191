import { useRef } from 'react';
import { useWatchedReward } from '../../../ads/useWatchedReward';
import type { KitchenFruit } from '../../../api/KitchenInfo';
import { Translator } from '../../../i18n/Translator';
import { tell } from '../../../kit/utils/tell';
import { Ads } from '../../../platform/ads';

const tellLater = () => tell(Translator.t('RetryMessage'));

/** Lends a fruit for this visit to whoever watches an ad to its end. */
export const useAdFruit = (ownFruit: (fruitId: number) => void) => {
  const wanted = useRef(0);
  const watchAd = useWatchedReward({
    ad: 'lentFruit',
    onReward: () => ownFruit(wanted.current),
  });
  return async (fruit: KitchenFruit) => {
    wanted.current = fruit.id;
    if (await Ads.isReady('rewarded')) return watchAd(fruit.thumbnailImage);
    // Players without ads, who would get it at once elsewhere, wait for one here too.
    Ads.load('rewarded');
    tellLater();
  };
};
