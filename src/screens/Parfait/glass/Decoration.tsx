import { View } from 'react-native';
import type { DecorationPlace, ParfaitFood } from '../../../api/ParfaitFood';
import { readJson } from '../../../kit/utils/readJson';
import { CfImage } from '../../../kit/widgets/CfImage';
import { decorationIn, glassOf } from './geometry';
import { pictureOf } from './pictureOf';

const NOWHERE: DecorationPlace = {
  decoX: 0,
  decoY: -0.8,
  decoSize: 0.36,
  decoRotation: 0,
  decoZindex: 1,
};

interface Props {
  food: ParfaitFood;
  /** Of the glass. */
  height: number;
  isFlipped: boolean;
  opacity?: number;
}

/** What crowns a parfait. It goes into its glass. */
export const Decoration = ({ food, height, isFlipped, opacity = 1 }: Props) => {
  const place = { ...NOWHERE, ...(readJson(food.parfaitFoodInfo) as DecorationPlace | null) };
  const {
    left,
    top,
    width,
    rotation,
    scaleX = 1,
  } = decorationIn(place, glassOf(height), isFlipped);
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
