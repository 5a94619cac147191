import { useMemo, useState } from 'react';
import { Animated } from 'react-native';
import { spring, timing } from '../../../kit/animate';
import { between } from '../../../kit/between';
import { useAnimatedValue } from '../../../kit/hooks/useAnimatedValue';
import { useProgress } from '../../../kit/hooks/useProgress';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import { ABOVE_FINGER, type FruitMover } from './FruitMover';
import { finishMove } from './finishMove';

/** How high a lost fruit hops on its way back. */
const HOP = 0.06 * SCREEN_HEIGHT;

/** How a fruit moves around its place: the place itself is the entity's concern. */
export const useFruitMotion = (fruitMover: FruitMover, onGone: () => void) => {
  const [finish, setFinish] = useState({ x: 0, y: 0 });
  const [wayBack, setWayBack] = useState({ x: 0, y: 0 });
  const { degrees, duration } = fruitMover.stick.settings.finish;
  const finished = useProgress({ duration });
  const picked = useProgress({ duration: 200 });
  const entered = useProgress({ duration: 100 });
  const gone = useProgress({ duration: 260, onEnd: onGone });
  const squash = useAnimatedValue(0);
  const lean = useAnimatedValue(0);

  const moves = useMemo(
    () => ({
      /** From under the finger up to where it is held. */
      pick: (leaning: number) => {
        lean.setValue(leaning);
        gone.reset();
        picked.start();
      },
      lean: (toValue: number) => timing(lean, { toValue, duration: 100 }).start(),
      enter: entered.start,
      bounce: (strength: number) => {
        squash.setValue(strength);
        spring(squash, { toValue: 0, speed: 16, bounciness: 18 }).start();
      },
      hopBack: () => {
        const { pickedAt, x, y } = fruitMover;
        setWayBack({ x: pickedAt.x - x, y: pickedAt.y - y });
        gone.start();
      },
      finish: () => {
        setFinish(finishMove(fruitMover));
        finished.start();
      },
    }),
    [fruitMover, lean, squash, gone.reset, gone.start, picked.start, entered.start, finished.start],
  );

  const transform = [
    { translateX: between(gone.progress, [0, wayBack.x]) },
    { translateY: between(gone.progress, [0, 0.4 * wayBack.y - HOP, wayBack.y]) },
    { translateX: between(finished.progress, [0, finish.x]) },
    { translateY: between(finished.progress, [0, finish.y]) },
    { rotate: between(finished.progress, ['0deg', `${degrees}deg`]) },
    { translateY: between(picked.progress, [ABOVE_FINGER, 0, 0]) },
    { scale: between(picked.progress, [0.8, 1.1, 1]) },
    { scale: between(gone.progress, [1, 1, 0.5]) },
    { scale: between(entered.progress, [1, 1.2, 1]) },
    // Its foot stays where it is.
    { translateY: Animated.multiply(squash, fruitMover.height / 2) },
    { scaleY: Animated.subtract(1, squash) },
    { scaleX: Animated.add(1, Animated.multiply(squash, 0.6)) },
    { rotate: lean.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] }) },
  ];
  return { style: { transform }, moves };
};
