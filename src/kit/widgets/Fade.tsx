import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useGlide } from '../hooks/useGlide';

interface FadeProps {
  isShown: boolean;
  duration: number;
  /** In place of the whole space around it. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * A layer that comes and goes softly; what it starts with is there at once. While it is hidden its
 * pictures load, and touches pass it by.
 */
export const Fade = ({ isShown, duration, style, children }: FadeProps) => (
  <Animated.View
    pointerEvents={isShown ? 'box-none' : 'none'}
    style={[style ?? StyleSheet.absoluteFill, { opacity: useGlide(isShown, { duration }) }]}
  >
    {children}
  </Animated.View>
);
