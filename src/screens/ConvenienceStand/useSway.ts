import { useRef } from 'react';
import { spring } from '../../kit/animate';
import { useAnimatedValue } from '../../kit/hooks/useAnimatedValue';
import { SCREEN_WIDTH } from '../../kit/layout';

const FARTHEST = 0.15 * SCREEN_WIDTH;

/** Lags behind what scrolls, and swings back when that has come to rest. */
export const useSway = () => {
  const value = useAnimatedValue(0);
  const last = useRef(0);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);

  const follow = (offset: number) => {
    const step = offset - last.current;
    last.current = offset;
    value.setValue(Math.max(-FARTHEST, Math.min(FARTHEST, -step)));
    clearTimeout(rest.current);
    rest.current = setTimeout(() => spring(value, { toValue: 0, friction: 4 }).start(), 60);
  };
  return { value, follow };
};
