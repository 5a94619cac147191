import { FAMOUS_FAN_PAYS, ROULETTE_PAYS } from '../../api/pay';
import { type FanSignGameInfo, TycoonGameAPI } from '../../api/TycoonGameAPI';
import { useBlockBackNavigation } from '../../kit/hooks/useBlockBackNavigation';
import { ImageAssets } from '../../kit/ImageAssets';
import { useGo, useParameters } from '../../kit/navigation';
import { Reports } from '../../platform/reports';
import { countShow } from '../../play/result/countShow';
import { PhotoResult } from '../../play/result/PhotoResult';
import { useReward } from '../../play/result/useReward';
import { useWayHome } from '../../play/result/useWayHome';
import { FanSignPhoto } from './FanSignPhoto';

declare module '../../kit/navigation' {
  interface RouteParameters {
    FanSignGameResult: {
      fanSignGame: FanSignGameInfo;
      signImage: string;
      isSpecialGuestSuccess: boolean;
    };
  }
}

const earned = (label: string, value: number) =>
  Reports.attribution('Earn_credit', { action: 'fan_sign', label, value });

/** The souvenir, and what the meeting pays. Then the next fans wait. */
export const FanSignGameResultScreen = () => {
  const { fanSignGame, signImage, isSpecialGuestSuccess } = useParameters('FanSignGameResult');
  const go = useGo();
  const goHome = useWayHome();
  useBlockBackNavigation();
  const reward = useReward({
    baseReward: ROULETTE_PAYS.fanMeeting,
    skipPays: true,
    showFor: 1800,
    report: ({ multiplier }) =>
      TycoonGameAPI.rewardFanSignGame({
        rouletteResult: multiplier,
        isSpecialGuest: isSpecialGuestSuccess,
      }),
    onEnd: async ({ isSkipped, amount }, answer) => {
      if (isSpecialGuestSuccess) earned('fan_sign_special_guest', FAMOUS_FAN_PAYS);
      if (isSkipped) earned('fan_sign_basic', amount);
      Reports.attribution('Fan_sign_complete', { label: 'fan_sign' });
      await countShow('fanSignGameCount');
      // Whoever chose the way Home while the line was dead is on it.
      if (answer) go.to('FanSignGameIntro');
      else goHome();
    },
  });

  return (
    <PhotoResult
      {...reward}
      background={ImageAssets.fanSignResultBg}
      skipDelayMs={2000}
      ad="fanSignResult"
      mukbangName="fan_sign_game"
    >
      <FanSignPhoto fanSignGame={fanSignGame} signImage={signImage} />
    </PhotoResult>
  );
};
