import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Animated, StyleSheet, type View } from 'react-native';
import type { KitchenFruit } from '../../api/KitchenInfo';
import { spring, timing } from '../../kit/animate';
import { between } from '../../kit/between';
import { useAnimatedValue } from '../../kit/hooks/useAnimatedValue';
import { useProgress } from '../../kit/hooks/useProgress';
import type { Sound } from '../../kit/Sound';
import { checkAndTriggerHaptic } from '../../kit/utils/checkAndTriggerHaptic';
import { Picture } from '../../platform/pictures';
import { PlacedView } from '../../platform/views';
import { ABOVE_FINGER, type FruitMover, type FruitMoverHandle } from './FruitMover';
import { finishMove } from './finishMove';

interface FruitMoverCmpProps {
  fruitMover: FruitMover;
  fruitSelectSound: Sound;
  stickEnterSound: Sound;
  ref: Ref<FruitMoverHandle>;
}

/** One fruit in the hand or on the stick. The entity moves it, so it is drawn anew only with a new fruit. */
export const FruitMoverCmp = ({
  fruitMover,
  fruitSelectSound,
  stickEnterSound,
  ref,
}: FruitMoverCmpProps) => {
  const container = useRef<View>(null);
  const [fruit, setFruit] = useState<KitchenFruit | null>(null);
  const [finish, setFinish] = useState({ x: 0, y: 0 });
  const { degrees, duration } = fruitMover.stick.settings.finish;
  const { progress: finished, start: startFinish } = useProgress({ duration });
  const { progress: picked, start: startPick } = useProgress({ duration: 200 });
  const { progress: entered, start: startEnter } = useProgress({ duration: 100 });
  const squash = useAnimatedValue(0);
  const lean = useAnimatedValue(0);

  useImperativeHandle(ref, () => {
    const leanTo = (toValue: number) => timing(lean, { toValue, duration: 100 }).start();
    const inHand = () => -(fruitMover.kitchenFruit?.rotationDegree ?? 0);
    return {
      get containerRef() {
        return container.current;
      },
      showPickedFruit: (kitchenFruit) => {
        setFruit(kitchenFruit);
        lean.setValue(inHand());
        startPick();
        fruitSelectSound.play();
      },
      hidePickedFruit: () => setFruit(null),
      rotateFruit: () => leanTo(0),
      cancelRotate: () => leanTo(inHand()),
      showStickEnterEffect: () => {
        void checkAndTriggerHaptic('impactHeavy');
        startEnter();
      },
      showBounce: (strength) => {
        squash.setValue(strength);
        spring(squash, { toValue: 0, speed: 16, bounciness: 18 }).start();
      },
      showMoveUpAnim: () => {
        setFinish(finishMove(fruitMover));
        startFinish();
      },
      playStickEnterSound: () => stickEnterSound.play(),
      stopStickEnterSound: () => stickEnterSound.stop(),
      stopFruitSelectSound: () => fruitSelectSound.stop(),
    };
  }, [
    fruitMover,
    fruitSelectSound,
    stickEnterSound,
    lean,
    startPick,
    startEnter,
    startFinish,
    squash,
  ]);

  const motion = {
    transform: [
      { translateX: between(finished, [0, finish.x]) },
      { translateY: between(finished, [0, finish.y]) },
      { rotate: between(finished, ['0deg', `${degrees}deg`]) },
      { translateY: between(picked, [ABOVE_FINGER, 0, 0]) },
      { scale: between(picked, [0.8, 1.1, 1]) },
      { scale: between(entered, [1, 1.2, 1]) },
      // Its foot stays where it is.
      { translateY: Animated.multiply(squash, fruitMover.height / 2) },
      { scaleY: Animated.subtract(1, squash) },
      { scaleX: Animated.add(1, Animated.multiply(squash, 0.6)) },
      { rotate: lean.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] }) },
    ],
  };
  return (
    <PlacedView ref={container} at={{ left: 0, top: 0 }} pointerEvents="none">
      <Animated.View style={[StyleSheet.absoluteFill, motion]}>
        {fruit && (
          <Picture source={fruit.normalImage} fit="contain" style={StyleSheet.absoluteFill} />
        )}
      </Animated.View>
    </PlacedView>
  );
};
