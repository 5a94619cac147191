import { type ReactNode, useEffect } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { useFadeInAnimation } from '../hooks/useFadeInAnimation';

interface Props {
  duration: number;
  delay?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Appears softly when it is mounted. */
export const FadeIn = ({ duration, delay, style, children }: Props) => {
  const { fadeInAnimStyle, showFadeInAnim } = useFadeInAnimation({ duration, delay });
  useEffect(showFadeInAnim, [showFadeInAnim]);
  return <Animated.View style={[style, fadeInAnimStyle]}>{children}</Animated.View>;
};
