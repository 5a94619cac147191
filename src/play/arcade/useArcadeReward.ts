import { placeOf, type RewardPlace } from '../../ads/places';
import type { Report } from '../../api/KeptReports';
import { Reports } from '../../platform/reports';
import { useReward } from '../result/useReward';
import { useWayHome } from '../result/useWayHome';

interface Settings {
  /** The roulette's. The game's other earnings are reported like it. */
  ad: RewardPlace;
  baseReward: number;
  /** What the server is told when the result paid so much. */
  report: (amount: number) => Report;
  /** The next game. */
  onEnd: () => void;
}

/** Until the last coin has flown away. */
const MONEY_FLIES = 3550;

/** The end of a quick game: a roulette that pays, or a skip that pays its smallest zone. */
export const useArcadeReward = ({ ad, baseReward, report, onEnd }: Settings) => {
  const goHome = useWayHome();
  const { roulette, ...reward } = useReward({
    baseReward,
    skipPays: true,
    showFor: MONEY_FLIES,
    report: ({ amount }) => report(amount),
    // Whoever chose the way Home while the line was dead is on it.
    onEnd: (_, answer) => (answer ? onEnd() : goHome()),
  });
  return {
    ...reward,
    roulette: {
      ...roulette,
      ad,
      onPressSkip: () => {
        Reports.attribution('Earn_credit', {
          action: placeOf(ad).action,
          label: 'mini_game_no_roulette',
          value: baseReward,
        });
        roulette.onPressSkip();
      },
    },
  };
};
