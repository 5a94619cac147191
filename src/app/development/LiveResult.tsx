import type { ComponentProps } from 'react';
import { type Reward, useReward } from '../../play/result/useReward';
import { CompleteEating } from '../../screens/GlacetteEating/CompleteEating';

interface Props extends Omit<ComponentProps<typeof CompleteEating>, keyof Reward> {
  onEnd: () => void;
}

/** The end of a live show that the server never hears of. */
export const LiveResult = ({ onEnd, ...show }: Props) => {
  const reward = useReward({
    skipPays: true,
    showFor: 1500,
    report: () => null,
    onEnd,
  });
  return <CompleteEating {...show} {...reward} />;
};
