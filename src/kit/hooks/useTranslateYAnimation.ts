import { type Run, useProgress } from './useProgress';
import { useStyle } from './useStyle';

interface Options extends Run {
  initialX?: number;
  targetX: number;
}

/** Slides up or down: `initialX` and `targetX` are heights here, named as in its sideways twin. */
export const useTranslateYAnimation = ({ initialX = 0, targetX, ...run }: Options) => {
  const { progress, start, reset } = useProgress(run);
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [initialX, targetX] });
  return {
    translateYAnimStyle: useStyle({ transform: [{ translateY }] }),
    startTranslateYAnim: start,
    resetTranslateYAnim: reset,
  };
};
