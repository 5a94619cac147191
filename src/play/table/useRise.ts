import { useEffect } from 'react';
import { Easing } from 'react-native';
import { timing } from '../../kit/animate';
import { useAnimatedValue } from '../../kit/hooks/useAnimatedValue';
import { useLatest } from '../../kit/hooks/useLatest';
import { SCREEN_HEIGHT } from '../../kit/layout';

/** A little too far, and back. */
const SPRINGY = Easing.bezier(0.77, 0.41, 0.74, 1.4);

interface Options {
  /** In ms. */
  duration?: number;
  /** False while the table isn't ready for anybody. */
  isOn?: boolean;
}

/** Rises from behind the table when the screen opens, after a delay in ms. */
export const useRise = (
  delay: number,
  onEnd?: () => void,
  { duration = 1000, isOn = true }: Options = {},
) => {
  const rise = useAnimatedValue(0);
  const latest = useLatest(onEnd);
  useEffect(() => {
    if (!isOn) return;
    const run = timing(rise, { toValue: 1, duration, delay, easing: SPRINGY });
    run.start(({ finished }) => {
      if (finished) latest.current?.();
    });
    return () => run.stop();
  }, [rise, delay, duration, isOn, latest]);
  const translateY = rise.interpolate({
    inputRange: [0, 1],
    outputRange: [0.5 * SCREEN_HEIGHT, 0],
  });
  const opacity = rise.interpolate({
    inputRange: [0, 0.4, 0.5],
    outputRange: [0, 0, 1],
    extrapolateRight: 'clamp',
  });
  return { opacity, transform: [{ translateY }] };
};
