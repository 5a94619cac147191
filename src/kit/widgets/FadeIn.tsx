import { type ReactNode, useEffect } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { useFadeInAndUpAnimation } from '../hooks/useFadeInAndUpAnimation';
import type { Run } from '../hooks/useProgress';

interface Props extends Run {
  /** How far below its place it starts. */
  rise?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Appears softly when it is mounted. */
export const FadeIn = ({ rise = 0, style, children, ...run }: Props) => {
  const { fadeInAndUpAnimStyle, showFadeInAndUpAnim } = useFadeInAndUpAnimation({
    ...run,
    initialPosition: rise,
  });
  useEffect(showFadeInAndUpAnim, [showFadeInAndUpAnim]);
  return <Animated.View style={[style, fadeInAndUpAnimStyle]}>{children}</Animated.View>;
};
