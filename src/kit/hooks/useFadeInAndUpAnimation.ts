import { type Run, useProgress } from './useProgress';
import { useStyle } from './useStyle';

interface Options extends Run {
  /** Where it starts, below its place: a part of SCREEN_HEIGHT for a rise that can be seen. */
  initialPosition?: number;
  endPosition?: number;
}

/** Invisible until it is shown; comes up to its place while it appears. */
export const useFadeInAndUpAnimation = ({
  initialPosition = 0.05,
  endPosition = 0,
  ...run
}: Options) => {
  const { progress, start, reset } = useProgress(run);
  return {
    fadeInAndUpAnimStyle: useStyle({
      opacity: progress,
      transform: [
        {
          translateY: progress.interpolate({
            inputRange: [0, 1],
            outputRange: [initialPosition, endPosition],
          }),
        },
      ],
    }),
    showFadeInAndUpAnim: start,
    resetFadeInAndUpAnim: reset,
  };
};
