import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import type { KitchenFruit } from '../../../api/KitchenInfo';
import { between } from '../../../kit/between';
import { useGlide } from '../../../kit/hooks/useGlide';
import { playSound } from '../../../kit/utils/playSound';
import { useLoop } from '../../../platform/useLoop';
import { HungSkewer } from '../../../play/skewer/syrup/HungSkewer';
import { hangSkewer } from '../../../play/skewer/syrup/hangSkewer';
import { placeOf } from '../../../play/skewer/syrup/syrupLayout';
import { COAT, DROP, Ending, TURN } from './endings';
import { raised } from './poses';

interface Props {
  fruitList: readonly KitchenFruit[];
  ending: Ending;
  /** The stick's pictures. */
  children: ReactNode;
}

const SWAY = {
  duration: 2 * COAT,
  steps: [
    { at: 0 },
    { at: 0.25, rotation: 15 },
    { at: 0.5 },
    { at: 0.75, rotation: -15 },
    { at: 1 },
  ],
};

/** The guest's skewer dips into the same pot and coats itself, quick as somebody who does it daily. */
export const GuestStick = ({ fruitList, ending, children }: Props) => {
  const [hung] = useState(() => hangSkewer(fruitList));
  const [coated, setCoated] = useState(0);
  const isCoating = ending === Ending.GuestCoating;
  useEffect(() => {
    if (!isCoating || coated === fruitList.length) return;
    const timer = setTimeout(() => {
      if (coated === 0) playSound('stir.mp3');
      playSound('glaze.mp3');
      setCoated(coated + 1);
    }, COAT);
    return () => clearTimeout(timer);
  }, [isCoating, coated, fruitList]);

  const entry = useGlide(ending >= Ending.GuestIn, { duration: DROP });
  const turn = useGlide(ending >= Ending.GuestTurning, { duration: TURN });
  const dip = {
    opacity: between(entry, [0, 0, 1]),
    transform: [{ translateY: between(entry, [-hung.box.height / 2, 0]) }],
  };
  return (
    <Animated.View pointerEvents="none" style={[placeOf(hung.box), { transform: raised(turn, 1) }]}>
      <Animated.View style={[StyleSheet.absoluteFill, dip]}>
        <Animated.View style={[StyleSheet.absoluteFill, useLoop(isCoating && SWAY)]}>
          <HungSkewer hung={hung} coated={coated}>
            {children}
          </HungSkewer>
        </Animated.View>
      </Animated.View>
    </Animated.View>
  );
};
