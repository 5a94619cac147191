import { useRef } from 'react';
import { spring } from '../../kit/animate';
import { useAnimatedValue } from '../../kit/hooks/useAnimatedValue';
import { SCREEN_WIDTH } from '../../kit/layout';

export interface SwaySettings {
  /** How far it lags for each unit that is scrolled at once. */
  lag: number;
  /** And how far at most, in parts of the screen's width. */
  farthest: number;
}

/** Lags behind what scrolls, and swings back when that has come to rest. */
export const useSway = ({ lag, farthest }: SwaySettings) => {
  const value = useAnimatedValue(0);
  const last = useRef(0);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);

  const follow = (offset: number) => {
    const step = offset - last.current;
    last.current = offset;
    const end = farthest * SCREEN_WIDTH;
    value.setValue(Math.max(-end, Math.min(end, -lag * step)));
    clearTimeout(rest.current);
    rest.current = setTimeout(() => spring(value, { toValue: 0, friction: 4 }).start(), 60);
  };
  return { value, follow };
};
