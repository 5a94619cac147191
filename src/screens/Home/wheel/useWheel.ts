import { Animated, Easing } from 'react-native';
import { timing } from '../../../kit/animate';
import { useAnimatedValue } from '../../../kit/hooks/useAnimatedValue';
import { pauseExecution } from '../../../kit/utils/pauseExecution';

const WIND_UP = 300;
const TURN = 200;
/** So long does it run at least. */
const RUN = 1000;
const STOP = 3500;
/** More turns than anybody waits for. */
const ENDLESS = 10_000;

const SECTIONS = 6;

/** A wheel that turns while its prize is still unknown, and then comes to stand on it. */
export const useWheel = () => {
  const turns = useAnimatedValue(0);

  const start = () => {
    turns.setValue(0);
    Animated.sequence([
      timing(turns, { toValue: -0.04, duration: WIND_UP, easing: Easing.linear }),
      timing(turns, { toValue: ENDLESS, duration: ENDLESS * TURN, easing: Easing.linear }),
    ]).start();
    return pauseExecution(WIND_UP + RUN);
  };

  /** `section` counts from 1. Never resolves when the wheel has gone meanwhile. */
  const stopAt = (section: number) =>
    new Promise<void>((resolve) =>
      turns.stopAnimation((now) => {
        const toValue = Math.ceil(now) + 4 + (section - 1) / SECTIONS;
        timing(turns, { toValue, duration: STOP, easing: Easing.out(Easing.exp) }).start(
          ({ finished }) => finished && resolve(),
        );
      }),
    );

  return {
    start,
    stopAt,
    /** There is no prize. */
    halt: () => turns.stopAnimation(),
    rotate: turns.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] }),
  };
};
