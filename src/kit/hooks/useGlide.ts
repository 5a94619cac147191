import { useEffect } from 'react';
import { timing } from '../animate';
import { useAnimatedValue } from './useAnimatedValue';

interface Times {
  duration: number;
  /** On the way back to 0. */
  backDuration?: number;
  /** Before it leaves 0. */
  delay?: number;
  /** Before it leaves 1. */
  backDelay?: number;
}

/** A value that follows a switch: 1 while it is on, 0 while it is off, and softly from one to the other. */
export const useGlide = (
  isOn: boolean,
  { duration, backDuration = duration, delay = 0, backDelay = 0 }: Times,
) => {
  const value = useAnimatedValue(isOn ? 1 : 0);
  useEffect(() => {
    const there = { toValue: 1, duration, delay };
    timing(value, isOn ? there : { toValue: 0, duration: backDuration, delay: backDelay }).start();
  }, [isOn, value, duration, backDuration, delay, backDelay]);
  return value;
};
