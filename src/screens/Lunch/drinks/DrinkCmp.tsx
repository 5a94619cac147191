import { useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { LunchMenuRecord } from '../../../api/LunchMenu';
import { checkAndTriggerHaptic } from '../../../kit/utils/checkAndTriggerHaptic';
import { PressableOpacity } from '../../../kit/widgets/PressableOpacity';
import type { Point } from '../../../platform/contract';
import { useBeat } from '../../../platform/useBeat';
import { Views } from '../../../platform/views';
import type { Container } from '../../../play/counter/Container';
import { ContainerPicture } from '../../../play/counter/ContainerCmp';
import {
  LockedContainerBubble,
  type LockedContainerBubbleHandle,
} from '../../../play/counter/LockedContainerBubble';

interface Props {
  drink: Container<LunchMenuRecord>;
  isWanted: boolean;
  isTaken: boolean;
  /** `from`: the middle of its place. */
  onChoose: (menu: LunchMenuRecord, from: Point) => void;
}

/** A drink on its stand. One tap takes it. */
export const DrinkCmp = ({ drink, isWanted, isTaken, onChoose }: Props) => {
  const { left, bottom, width, height } = drink;
  const place = useRef<View>(null);
  const lock = useRef<LockedContainerBubbleHandle>(null);
  const beat = useBeat(isWanted && !isTaken, 700, 0.95);

  const press = async () => {
    checkAndTriggerHaptic('impactHeavy');
    if (drink.state !== 'open') return lock.current?.showLockedMessage();
    const box = await Views.measure(place.current);
    if (box) onChoose(drink.food, { x: box.x + box.width / 2, y: box.y + box.height / 2 });
  };
  return (
    <View ref={place} style={[styles.drink, { left, bottom, width, height }]}>
      <PressableOpacity
        accessibilityLabel={drink.name}
        onPress={press}
        style={StyleSheet.absoluteFill}
      >
        <Animated.View style={[StyleSheet.absoluteFill, beat]}>
          <ContainerPicture container={drink} isTaken={isTaken} />
        </Animated.View>
      </PressableOpacity>
      <LockedContainerBubble ref={lock} sound="food_deny.mp3" />
    </View>
  );
};

const styles = StyleSheet.create({ drink: { position: 'absolute', alignItems: 'center' } });
