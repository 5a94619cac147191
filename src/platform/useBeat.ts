import { useLoop } from './useLoop';

/** The style of an Animated.View that beats while `isOn`, out to `scale` and back in every `duration` ms. */
export const useBeat = (isOn: boolean, duration: number, scale = 1.1) =>
  useLoop(
    isOn && { duration, steps: [{ at: 0 }, { at: 0.5, scaleX: scale, scaleY: scale }, { at: 1 }] },
  );
