import { timing } from '../../../kit/animate';
import { useAnimatedValue } from '../../../kit/hooks/useAnimatedValue';
import { useStyle } from '../../../kit/hooks/useStyle';

const DURATION = 300;

/** Lifts a view out of the keyboard's way and brings it back. */
export const useKeyboardLift = () => {
  const offset = useAnimatedValue(0);
  return {
    style: useStyle({ transform: [{ translateY: offset }] }),
    raise: (height: number) => timing(offset, { toValue: -height, duration: DURATION }).start(),
    lower: () => timing(offset, { toValue: 0, duration: DURATION }).start(),
  };
};
