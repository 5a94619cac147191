import { useProgress } from './useProgress';
import { useStyle } from './useStyle';

interface Options {
  duration: number;
  delay?: number;
  onFadeOutEnd?: () => void;
}

export const useFadeOutAnimation = ({ onFadeOutEnd, ...run }: Options) => {
  const { progress, start, reset } = useProgress({ ...run, onEnd: onFadeOutEnd });
  return {
    fadeOutAnimStyle: useStyle({
      opacity: progress.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }),
    }),
    showFadeOutAnim: start,
    resetFadeOutAnim: reset,
  };
};
