import { useAuth } from '../../../contexts/AuthContext';
import { ImageAssets } from '../../../kit/ImageAssets';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import { useGo, useParameters } from '../../../kit/navigation';
import { FoodsPhoto } from '../../../play/result/FoodsPhoto';
import { ResultScreen } from '../../../play/result/ResultScreen';
import { useRouletteReward } from '../../../play/result/useRouletteReward';
import { ViewerBadge } from '../../../play/show/live/ViewerBadge';
import type { MiniMartBasket } from '../checkout/MiniMartCheckoutScreen';
import { UI_RESOURCES } from '../scene';

interface Parameters extends MiniMartBasket {
  numOfViewers: number;
}

declare module '../../../kit/navigation' {
  interface RouteParameters {
    MiniMartResult: Parameters;
  }
}

/** The feast as a photo, and the way back to the stalls. */
export const MiniMartResultScreen = () => {
  const { miniMartFoods, miniMartInfo, numOfViewers } = useParameters('MiniMartResult');
  const { getUserInfo } = useAuth();
  const go = useGo();

  const reward = useRouletteReward(() => {
    getUserInfo().catch(console.warn);
    go.replace('MiniMartStand', { miniMartInfo });
  });

  return (
    <ResultScreen
      {...reward}
      name="miniMart"
      stopBgmForAdRemovalUser={false}
      background={ImageAssets.convenienceResultBackground}
      skipDelayMs={1000}
      ad="martResult"
      photo={(times) => (
        <FoodsPhoto
          foods={miniMartFoods}
          background={UI_RESOURCES.eatingBackground}
          desk={UI_RESOURCES.desk}
          petChair={UI_RESOURCES.petChair}
          badge={<ViewerBadge count={numOfViewers * times} size={0.015 * SCREEN_HEIGHT} />}
        />
      )}
    />
  );
};
