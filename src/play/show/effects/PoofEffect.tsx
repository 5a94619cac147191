import { StyleSheet } from 'react-native';
import { ImageAssets } from '../../../kit/ImageAssets';
import { FrameStack } from '../../../kit/widgets/FrameStack';

export const CLOUDS = [
  ImageAssets.comboCloudEffect1,
  ImageAssets.comboCloudEffect2,
  ImageAssets.comboCloudEffect3,
  ImageAssets.comboCloudEffect4,
  ImageAssets.comboCloudEffect5,
  ImageAssets.comboCloudEffect6,
  ImageAssets.comboCloudEffect7,
  ImageAssets.comboCloudEffect8,
  ImageAssets.comboCloudEffect9,
  ImageAssets.comboCloudEffect10,
  ImageAssets.comboCloudEffect11,
  ImageAssets.comboCloudEffect12,
];

/** A cloud over its whole parent, out of which something else appears. */
export const PoofEffect = ({ onPoofEnd = () => {} }: { onPoofEnd?: () => void }) => (
  <FrameStack frames={CLOUDS} interval={50} onEnd={onPoofEnd} style={styles.cloud} />
);

const styles = StyleSheet.create({ cloud: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
