import { StyleSheet } from 'react-native';
import { CategorizeGameAPI, type CategorizeGameInfo } from '../../api/CategorizeGameAPI';
import { useGo, useParameters } from '../../kit/navigation';
import { Picture } from '../../platform/pictures';
import { Reports } from '../../platform/reports';
import { ArcadeResult, type ArcadeResultLook } from '../../play/arcade/ArcadeResult';
import { useArcadeReward } from '../../play/arcade/useArcadeReward';
import { useQuickExit } from '../../play/arcade/useQuickExit';
import { rewardOf } from './rewardOf';

interface Parameters {
  gameInfo: CategorizeGameInfo;
  totalPoints: number;
  /** Whether golden dolls came at the end. They have been paid on the screen. */
  isPoppingTime: boolean;
}

declare module '../../kit/navigation' {
  interface RouteParameters {
    CategorizeGameResult: Parameters;
  }
}

const LOOK: ArcadeResultLook = {
  plain: ['#FFFFFF', '#52AE7F'],
  bonus: ['#FFF8B7', '#DB5056'],
  textColor: '#945A5A',
  skipDelayMs: 2000,
};

/** Pays a game, and leads to the next one. */
export const CategorizeGameResultScreen = () => {
  const { gameInfo, totalPoints, isPoppingTime } = useParameters('CategorizeGameResult');
  const { uiResources, categorizeGame, bonusThreshold } = gameInfo;
  const go = useGo();
  useQuickExit();

  const { basic, bonus, golden } = rewardOf(gameInfo, totalPoints, isPoppingTime);
  const reward = useArcadeReward({
    ad: 'dollsResult',
    baseReward: basic + bonus,
    report: (amount) => CategorizeGameAPI.endGame({ rewardAmount: amount + golden, totalPoints }),
    onEnd: () => {
      Reports.attribution('Mini_game_point', { action: 'christmas_game', value: totalPoints });
      go.replace('CategorizeGame');
    },
  });
  const { resultCharacterImage, resultCharacterBonusImage } = uiResources;

  return (
    <ArcadeResult
      {...reward}
      look={LOOK}
      background={uiResources.resultBackgroundImage}
      points={totalPoints}
      threshold={bonusThreshold}
      money={[basic, categorizeGame.pointsPopBonus]}
    >
      <Picture
        source={bonus > 0 ? resultCharacterBonusImage : resultCharacterImage}
        fit="contain"
        style={StyleSheet.absoluteFill}
      />
    </ArcadeResult>
  );
};
