import { type Run, useProgress } from './useProgress';
import { useStyle } from './useStyle';

interface Options extends Run {
  initialX?: number;
  targetX: number;
}

/** Slides from `initialX` to `targetX`. */
export const useTranslateXAnimation = ({ initialX = 0, targetX, ...run }: Options) => {
  const { progress, start, reset } = useProgress(run);
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [initialX, targetX] });
  return {
    translateXAnimStyle: useStyle({ transform: [{ translateX }] }),
    startTranslateXAnim: start,
    resetTranslateXAnim: reset,
  };
};
