import { type ReactNode, useLayoutEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { usePop } from '../../platform/usePop';
import type { Tally } from './Tally';

interface Props {
  counter: Tally;
  /** Draws the amount. */
  children: (amount: number) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Jumps whenever its number grows. Only it is drawn anew, so a play screen can have several. */
export const JumpingCount = ({ counter, children, style }: Props) => {
  const [amount, setAmount] = useState(counter.amount);
  const { ref, style: popStyle, pop } = usePop(1.25, 140);
  useLayoutEffect(() => {
    counter.setCmp({
      show(next) {
        setAmount(next);
        pop();
      },
    });
    return () => counter.setCmp(null);
  }, [counter, pop]);
  return (
    <Animated.View ref={ref} style={[style, popStyle]}>
      {children(amount)}
    </Animated.View>
  );
};
