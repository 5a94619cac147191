import type { Report } from '../../api/KeptReports';
import { Reports } from '../../platform/reports';
import { useReward } from '../result/useReward';

interface Settings {
  /** Under which the game's earnings are reported. */
  action: string;
  baseReward: number;
  /** What the server is told when the result paid so much. */
  report: (amount: number) => Report;
  /** The next game. */
  onEnd: () => void;
}

/** Until the last coin has flown away. */
const MONEY_FLIES = 3550;

/** The end of a quick game: a roulette that pays, or a skip that pays its smallest zone. */
export const useArcadeReward = ({ action, baseReward, report, onEnd }: Settings) => {
  const { roulette, ...reward } = useReward({
    baseReward,
    skipPays: true,
    showFor: MONEY_FLIES,
    report: ({ amount }) => report(amount),
    onEnd,
  });
  const earn = { action, adEnv: action, attributionEventName: 'Earn_credit' };
  return {
    ...reward,
    roulette: {
      ...roulette,
      adEventInfo: { ...earn, label: 'mini_game_roulette', adUnitName: 'mini_game_roulette' },
      onPressSkip: () => {
        Reports.attribution('Earn_credit', {
          action,
          label: 'mini_game_no_roulette',
          value: baseReward,
        });
        roulette.onPressSkip();
      },
    },
  };
};
