import { GrillAPI } from '../../../api/GrillAPI';
import type { GrillInfo } from '../../../api/GrillInfo';
import { ROULETTE_PAYS } from '../../../api/pay';
import { useAuth } from '../../../contexts/AuthContext';
import { useGo, useParameters } from '../../../kit/navigation';
import { Reports } from '../../../platform/reports';
import { ResultScreen } from '../../../play/result/ResultScreen';
import { useReward } from '../../../play/result/useReward';
import { useWayHome } from '../../../play/result/useWayHome';
import { afterShow, type Climb, rewardFor } from '../eating/grillProgress';
import type { Grilled } from '../eating/useGrillShow';
import { CampPhoto } from './CampPhoto';

interface Parameters extends Grilled {
  grillInfo: GrillInfo;
  /** How far the show has brought the player. */
  climb: Climb;
  /** Under which the show keeps it for the server. */
  reportKey?: string;
}

declare module '../../../kit/navigation' {
  interface RouteParameters {
    GrillResult: Parameters;
  }
}

/** A photo of the feast, and back to the larder: the night is still young. */
export const GrillResultScreen = () => {
  const { grillInfo, climb, reportKey, ...eaten } = useParameters('GrillResult');
  const theme = grillInfo.grillTheme;
  const { getUserInfo, userInfo } = useAuth();
  const go = useGo();
  const goHome = useWayHome();

  const reward = useReward({
    baseReward: ROULETTE_PAYS.grill,
    skipPays: true,
    showFor: 3400,
    reportKey,
    report: ({ multiplier }) => GrillAPI.rewardGrill(rewardFor(climb, multiplier)),
    onEnd: ({ isSkipped, amount }, answer) => {
      // Whoever chose the way Home while the line was dead is on it.
      if (!answer) return goHome();
      if (isSkipped && answer.result) {
        const label = 'camping_eating';
        Reports.attribution('Earn_credit', { action: 'camping', label, value: amount });
      }
      getUserInfo().catch(console.warn);
      // What the server hasn't counted isn't shown as reached.
      const counted = answer.result ? climb : null;
      go.replace('GrillScoop', {
        grillInfo: afterShow(grillInfo, counted, userInfo.uid),
        unlockedGrillContainers: counted?.filled.flatMap((level) => level.grillContainers) ?? [],
      });
    },
  });

  return (
    <ResultScreen
      {...reward}
      name="grill"
      hasUnlocked={climb.filled.length > 0}
      stopBgmForAdRemovalUser={false}
      ad="grillResult"
      background={theme.resultScreenBgImage}
      colors={{
        won: theme.resultScreenRewardTextColor,
        skip: theme.resultScreenSkipTextColor,
        isOutlined: true,
      }}
      buttons={{
        btnImage: theme.resultScreenButtonImage,
        skipLabel: String(ROULETTE_PAYS.grill),
        skipTextStroke: true,
      }}
      photo={() => <CampPhoto theme={theme} eaten={eaten} />}
    />
  );
};
