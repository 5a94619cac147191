import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { KitchenFruit } from '../../../api/KitchenInfo';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import { CfImage } from '../../../kit/widgets/CfImage';

interface Props {
  /** From the tip down. */
  fruits: readonly KitchenFruit[];
  /** 1 draws each fruit in the size that its record gives. */
  scale: number;
  style?: StyleProp<ViewStyle>;
}

/** Coated fruits one below the other, each over the next by a quarter of its height. */
export const FruitStack = ({ fruits, scale, style }: Props) => (
  <View style={[{ alignItems: 'center' }, style]}>
    {fruits.map((fruit, index) => {
      const height = (fruit.size / 1000) * SCREEN_HEIGHT * scale;
      const width = (height * fruit.width) / fruit.height;
      return (
        <CfImage
          // biome-ignore lint/suspicious/noArrayIndexKey: the same fruit may be there several times
          key={index}
          uri={fruit.sugarCoatedImage}
          width={width}
          height={height}
          style={{ width, height, marginBottom: -0.25 * height, zIndex: 100 - index }}
        />
      );
    })}
  </View>
);
