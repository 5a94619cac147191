import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { timing } from '../../kit/animate';
import { useAnimatedValue } from '../../kit/hooks/useAnimatedValue';

interface ThemeLayerProps {
  isChosen: boolean;
  children: ReactNode;
}

/**
 * What one season lays over the default look. It is there from the start, so that its pictures
 * have loaded when it is chosen.
 */
export const ThemeLayer = ({ isChosen, children }: ThemeLayerProps) => {
  const opacity = useAnimatedValue(isChosen ? 1 : 0);
  const wasChosen = useRef(isChosen);
  useEffect(() => {
    if (wasChosen.current === isChosen) return;
    wasChosen.current = isChosen;
    timing(opacity, { toValue: isChosen ? 1 : 0, duration: 500 }).start();
  }, [isChosen, opacity]);
  return (
    <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, { opacity }]}>
      {children}
    </Animated.View>
  );
};
