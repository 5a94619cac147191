import { type ReactNode, useLayoutEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { usePulseAnimation } from '../../kit/hooks/usePulseAnimation';
import type { Counter } from './Counter';

interface Props {
  counter: Counter;
  /** Draws the amount. */
  children: (amount: number) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Jumps whenever its number grows. Only it is drawn anew, so a play screen can have several. */
export const JumpingCount = ({ counter, children, style }: Props) => {
  const [amount, setAmount] = useState(counter.amount);
  const { pulseAnimStyle, showPulseAnim } = usePulseAnimation({
    duration: 140,
    targetScale: 1.25,
    iterations: 1,
  });
  useLayoutEffect(() => {
    counter.setCmp({
      show(next) {
        setAmount(next);
        showPulseAnim();
      },
    });
    return () => counter.setCmp(null);
  }, [counter, showPulseAnim]);
  return <Animated.View style={[style, pulseAnimStyle]}>{children(amount)}</Animated.View>;
};
