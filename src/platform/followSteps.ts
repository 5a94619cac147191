import type { Animated } from 'react-native';
import type { LoopStep } from './contract';

const REST = { x: 0, y: 0, rotation: 0, scaleX: 1, scaleY: 1, opacity: 1 };

/** The style of a view that goes through the steps while `progress` runs from 0 to 1. */
export const followSteps = (
  progress: Animated.AnimatedInterpolation<number>,
  steps: readonly LoopStep[],
) => {
  const inputRange = steps.map(({ at }) => at);
  const follow = (what: keyof typeof REST) =>
    progress.interpolate({
      inputRange,
      outputRange: steps.map((step) => step[what] ?? REST[what]),
    }) as unknown as number;
  const rotate = progress.interpolate({
    inputRange,
    outputRange: steps.map(({ rotation = 0 }) => `${rotation}deg`),
  }) as unknown as string;
  return {
    opacity: follow('opacity'),
    transform: [
      { translateX: follow('x') },
      { translateY: follow('y') },
      { rotate },
      { scaleX: follow('scaleX') },
      { scaleY: follow('scaleY') },
    ],
  };
};
