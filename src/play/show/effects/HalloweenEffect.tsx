import { StyleSheet } from 'react-native';
import { ImageAssets } from '../../../kit/ImageAssets';
import { FrameStack } from '../../../kit/widgets/FrameStack';

const BURST = [
  ImageAssets.explosion1,
  ImageAssets.explosion2,
  ImageAssets.explosion3,
  ImageAssets.explosion4,
];

/** Light that bursts over its whole parent. For Halloween: no game plays it yet. */
export const HalloweenEffect = ({ onPoofEnd }: { onPoofEnd: () => void }) => (
  <FrameStack frames={BURST} interval={95} onEnd={onPoofEnd} style={styles.burst} />
);

const styles = StyleSheet.create({ burst: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
