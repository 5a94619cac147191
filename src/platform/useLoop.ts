import { useLayoutEffect, useMemo, useReducer } from 'react';
import { Animated, Easing } from 'react-native';
import type { Loop, UseLoop } from './contract';
import { followSteps } from './followSteps';

/** Each round begins where the first one did, which may be the middle of the steps: there the loop was held. */
const run = (
  progress: Animated.Value,
  from: number,
  { duration, delay = 0 }: Loop,
  onComplete: () => void,
) => {
  const toValue = from + 1;
  const even = { toValue, duration, easing: Easing.linear, useNativeDriver: true, onComplete };
  return Animated.sequence([Animated.delay(delay), Animated.loop(Animated.timing(progress, even))]);
};

export const useLoop = ((loop, isHeld = false) => {
  const [views, waitForNext] = useReducer((count: number) => count + 1, 0);
  const key = loop && JSON.stringify(loop);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another loop begins anew, also for another view
  const progress = useMemo(() => new Animated.Value(0), [key, views]);

  // A view that changes to another loop lets go of this one right after the layout: it must be over by then.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the progress stands for the loop
  useLayoutEffect(() => {
    if (!loop || isHeld) return;
    let running: Animated.CompositeAnimation | undefined;
    let isOver = false;
    // React Native ends it when its view goes. Another one may come.
    const onComplete = () => !isOver && waitForNext();
    // Only the display side knows where it is.
    progress.stopAnimation((from) => {
      if (isOver) return;
      running = run(progress, from, loop, onComplete);
      running.start();
    });
    return () => {
      isOver = true;
      running?.stop();
    };
  }, [progress, isHeld]);

  return loop && followSteps(Animated.modulo(progress, 1), loop.steps);
}) satisfies UseLoop;
