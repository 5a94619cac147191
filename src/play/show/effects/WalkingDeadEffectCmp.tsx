import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet } from 'react-native';
import { TouchView } from '../../../platform/TouchView';
import { EffectItems } from './EffectItems';
import { useEffectShow } from './useEffectShow';
import type { WalkingDeadEffectHandle } from './WalkingDeadEffectEntity';
import { WalkingDeadEffectItem } from './WalkingDeadEffectItem';

/** They hop past right before the camera, so that nobody can reach the food. */
export const WalkingDeadEffectCmp = ({ ref }: { ref: Ref<WalkingDeadEffectHandle> }) => {
  const [shown, showWalkingDeadEffect] = useEffectShow();
  useImperativeHandle(ref, () => ({ containerRef: null, showWalkingDeadEffect }));
  if (!shown) return null;
  const create = () =>
    shown.effect.effectImages.map((picture, i) => new WalkingDeadEffectItem(picture, i));
  return (
    <>
      <TouchView style={styles.cover} onTouchStart={() => true} />
      <EffectItems key={shown.id} create={create} onEnd={shown.end} />
    </>
  );
};

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: 101 } });
