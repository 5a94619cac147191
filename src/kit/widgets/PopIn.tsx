import { type ReactNode, useEffect } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { spring } from '../animate';
import { useAnimatedValue } from '../hooks/useAnimatedValue';

interface Props {
  /** The size that it springs from. */
  from?: number;
  to?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Springs out at its place when it is mounted. */
export const PopIn = ({ from = 0.6, to = 1, style, children }: Props) => {
  const scale = useAnimatedValue(from);
  useEffect(() => {
    const growing = spring(scale, { toValue: to, speed: 28, bounciness: 14 });
    growing.start();
    return () => growing.stop();
  }, [scale, to]);
  return <Animated.View style={[style, { transform: [{ scale }] }]}>{children}</Animated.View>;
};
