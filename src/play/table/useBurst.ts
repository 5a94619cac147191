import { useEffect } from 'react';
import { timing } from '../../kit/animate';
import { between } from '../../kit/between';
import { useAnimatedValue } from '../../kit/hooks/useAnimatedValue';
import { useLatest } from '../../kit/hooks/useLatest';
import { SCREEN_HEIGHT } from '../../kit/layout';

const SHAKE = 1000;
const FLY = 1000;

/** So many times there and back. */
const JOLTS = 7;
const jolt = (still: number, squashed: number) =>
  Array.from({ length: 2 * JOLTS }, (_, i) => (i % 2 ? squashed : still)).concat(still);

/** What hides something shakes, bursts and flies off: `flying` goes around `shaking`. */
export const useBurst = (on: { onOpen: () => void; onGone: () => void }) => {
  const shake = useAnimatedValue(0);
  const fly = useAnimatedValue(0);
  const latest = useLatest(on);
  useEffect(
    () => () => {
      shake.stopAnimation();
      fly.stopAnimation();
    },
    [shake, fly],
  );

  const start = () =>
    timing(shake, { toValue: 1, duration: SHAKE }).start(({ finished }) => {
      if (!finished) return;
      latest.current.onOpen();
      timing(fly, { toValue: 1, duration: FLY }).start(() => latest.current.onGone());
    });

  const along = (outputRange: number[]) =>
    fly.interpolate({ inputRange: [0, 0.3, 1], outputRange });
  const rise = -0.2 * SCREEN_HEIGHT;
  return {
    start,
    shaking: {
      transform: [
        { translateY: between(shake, jolt(0, 0.01 * SCREEN_HEIGHT)) },
        { scaleX: between(shake, jolt(1, 1.05)) },
        { scaleY: between(shake, jolt(1, 0.95)) },
      ],
    },
    flying: {
      opacity: along([1, 1, 0]),
      transform: [
        { translateY: along([0, rise, rise]) },
        { scaleX: along([1, 0.9, 0.9]) },
        { scaleY: along([1, 1.3, 1.3]) },
      ],
    },
  };
};
