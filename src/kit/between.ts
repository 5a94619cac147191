import type { Animated } from 'react-native';

/** What a value that runs from 0 to 1 passes on its way, at equal distances. */
export const between = <Output extends number | string>(
  progress: Animated.Value,
  outputs: Output[],
) => {
  const last = outputs.length - 1;
  const inputRange = outputs.map((_, i) => i / last);
  return progress.interpolate({ inputRange, outputRange: outputs as number[] | string[] });
};
