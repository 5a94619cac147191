import { DeliveryAPI } from '../../api/DeliveryAPI';
import { useReward } from './useReward';
import { useWayHome } from './useWayHome';

/** The end of most shows: the roulette pays what it shows, and a skip nothing. `onEnd` leads on. */
export const useRouletteReward = (onEnd: () => void) => {
  const goHome = useWayHome();
  return useReward({
    skipPays: false,
    showFor: 3000,
    report: ({ multiplier, isSkipped }) =>
      isSkipped ? null : DeliveryAPI.rewardHorizontalRoulette({ result: multiplier }),
    // Whoever chose the way Home while the line was dead is on it.
    onEnd: ({ isSkipped }, answer) => (isSkipped || answer ? onEnd() : goHome()),
  });
};
