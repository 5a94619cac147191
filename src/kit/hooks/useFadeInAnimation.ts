import { useProgress } from './useProgress';
import { useStyle } from './useStyle';

interface Options {
  duration: number;
  delay?: number;
  onAnimationEnd?: () => void;
}

/** Invisible until it is shown. */
export const useFadeInAnimation = ({ onAnimationEnd, ...run }: Options) => {
  const { progress, start, reset } = useProgress({ ...run, onEnd: onAnimationEnd });
  return {
    fadeInAnimStyle: useStyle({ opacity: progress }),
    showFadeInAnim: start,
    resetFadeInAnim: reset,
    setFadeInAnim: (value: number) => progress.setValue(value),
  };
};
