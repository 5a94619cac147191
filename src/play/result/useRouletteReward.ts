import { DeliveryAPI } from '../../api/DeliveryAPI';
import { useReward } from './useReward';

/** The end of most shows: the roulette pays what it shows, and a skip nothing. `onEnd` leads on. */
export const useRouletteReward = (onEnd: () => void) =>
  useReward({
    skipPays: false,
    showFor: 3000,
    report: ({ multiplier, isSkipped }) =>
      isSkipped ? null : DeliveryAPI.rewardHorizontalRoulette({ result: multiplier }),
    onEnd,
  });
