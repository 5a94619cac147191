import { type Ref, useImperativeHandle, useRef } from 'react';
import { Animated, StyleSheet, type View } from 'react-native';
import { timing } from '../../kit/animate';
import { useAnimatedValue } from '../../kit/hooks/useAnimatedValue';
import { PlacedView } from '../../platform/views';
import { Disc } from './Disc';
import type { PlayerEntity, PlayerHandle } from './PlayerEntity';

interface Props {
  playerEntity: PlayerEntity;
  ref: Ref<PlayerHandle>;
}

export const PlayerCmpInner = ({ playerEntity, ref }: Props) => {
  const container = useRef<View>(null);
  const scale = useAnimatedValue(1);

  useImperativeHandle(
    ref,
    () => ({
      containerRef: container.current,
      playScoreAnimation() {
        Animated.sequence([
          timing(scale, { toValue: 1.3, duration: 100 }),
          timing(scale, { toValue: 1, duration: 100 }),
        ]).start();
      },
    }),
    [scale],
  );

  return (
    <PlacedView ref={container} at={playerEntity.place}>
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ scale }] }]}>
        <Disc
          color="#4A90D9"
          rimColor="#2E5A8B"
          rimWidth={3}
          label="Player"
          labelStyle={styles.label}
        />
      </Animated.View>
    </PlacedView>
  );
};

const styles = StyleSheet.create({ label: { fontSize: 12 } });
