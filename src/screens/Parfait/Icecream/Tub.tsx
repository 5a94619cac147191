import { useRef } from 'react';
import { Animated, StyleSheet } from 'react-native';
import type { ParfaitContainer } from '../../../api/ParfaitFood';
import { CfImage } from '../../../kit/widgets/CfImage';
import { PressableOpacity } from '../../../kit/widgets/PressableOpacity';
import { useBeat } from '../../../platform/useBeat';
import type { Container } from '../../../play/counter/Container';
import {
  LockedContainerBubble,
  type LockedContainerBubbleHandle,
} from '../../../play/counter/LockedContainerBubble';

interface Props {
  container: Container<ParfaitContainer>;
  /** A quest asks for it. */
  isWanted: boolean;
  onOpen: (tub: ParfaitContainer) => void;
}

/** Ice cream to choose. Its row can be dragged along from here, too. */
export const Tub = ({ container, isWanted, onOpen }: Props) => {
  const { state, pictures, left, bottom, width, height, food, name } = container;
  const lock = useRef<LockedContainerBubbleHandle>(null);
  const press = () => (state === 'open' ? onOpen(food) : lock.current?.showLockedMessage());
  return (
    <PressableOpacity
      accessibilityLabel={name}
      onPress={press}
      style={[styles.tub, { left, bottom, width, height }]}
    >
      <Animated.View style={[StyleSheet.absoluteFill, useBeat(isWanted, 700, 0.95)]}>
        <CfImage uri={pictures[state]} width={width} height={height} />
      </Animated.View>
      {state !== 'open' && <LockedContainerBubble ref={lock} />}
    </PressableOpacity>
  );
};

const styles = StyleSheet.create({ tub: { position: 'absolute', alignItems: 'center' } });
