import { View } from 'react-native';
import type { ParfaitFood } from '../../../api/ParfaitFood';
import { CfImage } from '../../../kit/widgets/CfImage';
import { glassOf, scoopIn } from './geometry';
import { pictureOf } from './pictureOf';

interface Props {
  food: ParfaitFood;
  slot: number;
  /** Of the glass. */
  height: number;
}

/** A ball of ice cream in its place over the glass. */
export const Scoop = ({ food, slot, height }: Props) => {
  const { left, top, width, rotation } = scoopIn(slot, glassOf(height));
  return (
    <View
      pointerEvents="none"
      style={{
        position: 'absolute',
        left,
        top,
        width,
        height: width,
        transform: [{ rotate: `${rotation}deg` }],
      }}
    >
      <CfImage uri={pictureOf(food)} width={width} height={width} />
    </View>
  );
};
