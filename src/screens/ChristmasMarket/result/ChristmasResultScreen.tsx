import { useEffect } from 'react';
import {
  ConvenienceAPI,
  type ConvenienceFood,
  type ConvenienceUiResources,
} from '../../../api/ConvenienceAPI';
import { useMusic } from '../../../contexts/SoundContext';
import { ImageAssets } from '../../../kit/ImageAssets';
import { useParameters } from '../../../kit/navigation';
import { Reports } from '../../../platform/reports';
import { ResultScreen } from '../../../play/result/ResultScreen';
import { useReward } from '../../../play/result/useReward';
import { useWayHome } from '../../../play/result/useWayHome';
import { MarketPhoto } from './MarketPhoto';

declare module '../../../kit/navigation' {
  interface RouteParameters {
    ChristmasResult: ChristmasResultParameters;
  }
}

interface ChristmasResultParameters {
  convenienceFoods: readonly ConvenienceFood[];
  uiResources: ConvenienceUiResources;
}

/** The feast as a photo, and the roulette under it. */
export const ChristmasResultScreen = () => {
  const { convenienceFoods, uiResources } = useParameters('ChristmasResult');
  const { loadAndPlayBgm } = useMusic();
  const goHome = useWayHome();
  useEffect(() => loadAndPlayBgm({ fileName: 'present_original.mp3' }), [loadAndPlayBgm]);

  const reward = useReward({
    skipPays: false,
    showFor: 2000,
    report: ({ multiplier, isSkipped }) =>
      isSkipped ? null : ConvenienceAPI.rewardHorizontalRoulette({ result: multiplier }),
    onEnd: ({ isSkipped }) => {
      if (isSkipped)
        Reports.attribution('christmas_market_complete', { label: 'christmas_market' });
      goHome();
    },
  });

  return (
    <ResultScreen
      {...reward}
      name="christmas"
      background={ImageAssets.christmasResultBg}
      skipDelayMs={4500}
      ad="marketResult"
      photo={() => <MarketPhoto foods={convenienceFoods} uiResources={uiResources} />}
    />
  );
};
