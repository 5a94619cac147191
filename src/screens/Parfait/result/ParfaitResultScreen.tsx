import { View } from 'react-native';
import type { ParfaitContainer } from '../../../api/ParfaitFood';
import { useAuth } from '../../../contexts/AuthContext';
import { ImageAssets } from '../../../kit/ImageAssets';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import { useGo, useParameters } from '../../../kit/navigation';
import { ResultScreen } from '../../../play/result/ResultScreen';
import { useRouletteReward } from '../../../play/result/useRouletteReward';
import type { FinishedParfait } from '../eating/useParfaitShow';
import { DateStamp, ParfaitPhoto } from './ParfaitPhoto';

declare module '../../../kit/navigation' {
  interface RouteParameters {
    ParfaitResult: ParfaitResultParameters;
  }
}

interface ParfaitResultParameters extends FinishedParfait {
  numOfViewers: number;
  unlockedParfaitContainers: ParfaitContainer[];
}

/** The parfait as a photo of the day, its viewers' thanks, and the way to the next one. */
export const ParfaitResultScreen = () => {
  const params = useParameters('ParfaitResult');
  const { parfaitInfo, unlockedParfaitContainers } = params;
  const theme = parfaitInfo.parfaitTheme;
  const { getUserInfo } = useAuth();
  const go = useGo();
  const reward = useRouletteReward(() => {
    getUserInfo().catch(console.warn);
    go.replace('ParfaitStack', { parfaitInfo, unlockedParfaitContainers });
  });
  return (
    <ResultScreen
      {...reward}
      name="parfait"
      hasUnlocked={unlockedParfaitContainers.length > 0}
      stopBgmForAdRemovalUser={false}
      ad="parfaitResult"
      background={theme.eatingResultScreenBgImage ?? ImageAssets.parfaitResultBg}
      behind={<ParfaitPhoto {...params} />}
      colors={{
        won: theme.resultScreenRewardTextColor,
        skip: theme.resultScreenSkipTextColor,
        isOutlined: true,
      }}
      photo={() => <View style={{ height: 0.575 * SCREEN_HEIGHT }} />}
    >
      <DateStamp theme={theme} />
    </ResultScreen>
  );
};
