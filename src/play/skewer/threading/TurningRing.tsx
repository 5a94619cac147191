import { View } from 'react-native';
import { ImageAssets } from '../../../kit/ImageAssets';
import { Picture } from '../../../platform/pictures';
import type { Stick } from './Stick';

/** Above the tip: a fruit gets onto the stick only through it. */
export const TurningRing = ({ stick }: { stick: Stick }) => {
  const { x, y, width, height } = stick.rotationAreaInfo;
  const size = { width: 0.7 * width, height: 0.7 * height };
  return (
    <View
      pointerEvents="none"
      style={{ position: 'absolute', left: x - 0.35 * width, top: y - 0.25 * height, ...size }}
    >
      <Picture source={ImageAssets.stickUpperArea} fit="contain" style={size} />
    </View>
  );
};
