import { View } from 'react-native';
import type { ParfaitFood } from '../../../api/ParfaitFood';
import { CfImage } from '../../../kit/widgets/CfImage';
import type { Placement } from '../../../platform/contract';
import { pictureOf } from './pictureOf';

interface Props {
  food: ParfaitFood;
  place: Placement;
  opacity?: number;
}

/** A scoop or a decoration, in its place at the glass. */
export const GlassPiece = ({ food, place, opacity }: Props) => {
  const { left, top, width, rotation, scaleX = 1 } = place;
  return (
    <View
      pointerEvents="none"
      style={{
        position: 'absolute',
        left,
        top,
        width,
        height: width,
        opacity,
        transform: [{ rotate: `${rotation}deg` }, { scaleX }],
      }}
    >
      <CfImage uri={pictureOf(food)} width={width} height={width} />
    </View>
  );
};
