import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, type ViewStyle } from 'react-native';
import type { KitchenFruit } from '../../../api/KitchenInfo';
import { Translator } from '../../../i18n/Translator';
import { between } from '../../../kit/between';
import { useGlide } from '../../../kit/hooks/useGlide';
import { useSoundsAhead } from '../../../kit/hooks/useSoundsAhead';
import { playSound } from '../../../kit/utils/playSound';
import { FingerHint, SWING } from '../../../kit/widgets/FingerHint';
import { TouchView } from '../../../platform/TouchView';
import { useLoop } from '../../../platform/useLoop';
import { PlacedView } from '../../../platform/views';
import { HungSkewer } from './HungSkewer';
import { hangSkewer } from './hangSkewer';
import { COATED_SOUND, useStirring } from './useStirring';

interface FruitStickCmpProps {
  /** From the handle to the tip. */
  fruitList: readonly KitchenFruit[];
  /** The syrup is ready, and the skewer comes down into it. */
  isIn: boolean;
  /** How it leaves the pot. */
  leaving: Animated.WithAnimatedObject<ViewStyle>;
  onCoated: () => void;
  /** The stick's pictures. */
  children: ReactNode;
}

const ENTRY_TIME = 1000;

/** It beats, and swings a little: that is how it wants to be moved. */
const INVITATION = {
  duration: 1300,
  steps: [
    { at: 0 },
    { at: 0.25, scaleX: 1.025, scaleY: 1.025, rotation: 5 },
    { at: 0.5, scaleX: 1.05, scaleY: 1.05 },
    { at: 0.75, scaleX: 1.025, scaleY: 1.025, rotation: -5 },
    { at: 1 },
  ],
};

/** The skewer head down in the syrup. It is stirred until its last fruit is coated. */
export const FruitStickCmp = ({
  fruitList,
  isIn,
  leaving,
  onCoated,
  children,
}: FruitStickCmpProps) => {
  const [hung] = useState(() => hangSkewer(fruitList));
  const { box } = hung;
  const { container, coated, isHeld, nextSugar, take, stir, letGo } = useStirring(
    box,
    fruitList.length,
    onCoated,
  );
  const [isActive, setIsActive] = useState(false);
  const isDone = coated === fruitList.length;
  // The second one is that of a finished skewer.
  useSoundsAhead(isIn ? [COATED_SOUND, 'success.mp3'] : []);

  useEffect(() => {
    if (!isIn) return;
    const timer = setTimeout(() => {
      setIsActive(true);
      playSound('slosh.mp3');
    }, ENTRY_TIME);
    return () => clearTimeout(timer);
  }, [isIn]);

  const entry = useGlide(isIn, { duration: ENTRY_TIME });
  const grip = useGlide(isHeld, { duration: 100 });
  const isWaiting = isActive && !isHeld && !isDone;
  const invitation = useLoop(isWaiting && INVITATION);
  const motion = {
    opacity: between(entry, [0, 0, 1]),
    transform: [
      { translateY: between(entry, [-box.height / 2, 0]) },
      { scale: between(grip, [1, 1.05, 1.02]) },
    ],
  };
  return (
    <PlacedView
      ref={container}
      at={{
        left: box.x - box.width / 2,
        top: box.y - box.height / 2,
        width: box.width,
        height: box.height,
      }}
    >
      <TouchView
        accessibilityLabel={Translator.t('Skewer')}
        slideOn
        onTouchStart={({ x }) => {
          if (!isActive || isDone) return false;
          take(x);
          return true;
        }}
        onTouchMove={({ x }) => stir(x)}
        onTouchEnd={letGo}
        style={StyleSheet.absoluteFill}
      >
        <Animated.View style={[StyleSheet.absoluteFill, leaving]}>
          <Animated.View style={[StyleSheet.absoluteFill, motion]}>
            <Animated.View style={[StyleSheet.absoluteFill, invitation]}>
              <HungSkewer hung={hung} coated={coated} nextSugar={nextSugar}>
                {children}
              </HungSkewer>
            </Animated.View>
          </Animated.View>
        </Animated.View>
        {isWaiting && <FingerHint at={{ x: box.width / 2, y: 0.7 * box.height }} move={SWING} />}
      </TouchView>
    </PlacedView>
  );
};
