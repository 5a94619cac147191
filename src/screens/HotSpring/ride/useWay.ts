import { useEffect } from 'react';
import { type Animated, Easing } from 'react-native';
import { timing } from '../../../kit/animate';
import { useAnimatedValue } from '../../../kit/hooks/useAnimatedValue';
import { LoadingStep, noAdDuration, showAdDuration } from './useJourney';

const WAYS: { [Step in LoadingStep]?: { toValue: number; duration: number } } = {
  [LoadingStep.MOVE]: { toValue: 1, duration: noAdDuration },
  [LoadingStep.INTERSTITIAL]: { toValue: 0.5, duration: showAdDuration },
  [LoadingStep.INTERSTITIALEND]: { toValue: 1, duration: showAdDuration },
};

/** How much of the way lies behind the train, from 0 to 1. */
export const useWay = (step: LoadingStep): Animated.Value => {
  const way = useAnimatedValue(0);
  useEffect(() => {
    const part = WAYS[step];
    if (part) timing(way, { ...part, easing: Easing.linear }).start();
  }, [step, way]);
  return way;
};
