import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import type { KitchenFruit } from '../../../api/KitchenInfo';
import { between } from '../../../kit/between';
import { useGlide } from '../../../kit/hooks/useGlide';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import { CfImage } from '../../../kit/widgets/CfImage';

interface Props {
  /** From the tip down. */
  fruits: readonly KitchenFruit[];
  /** 1 draws each fruit in the size that its record gives. */
  scale: number;
  /** As they come out of the syrup, unless this says otherwise. */
  isCandied?: boolean;
  /** So many are there yet, from the lowest up. */
  count?: number;
  style?: StyleProp<ViewStyle>;
}

export const heightOf = ({ size }: KitchenFruit, scale: number) =>
  (size / 1000) * SCREEN_HEIGHT * scale;

interface StackedFruitProps {
  uri: string;
  width: number;
  height: number;
  isThere: boolean;
}

/** It pops up where it belongs. */
const StackedFruit = ({ uri, width, height, isThere }: StackedFruitProps) => {
  const there = useGlide(isThere, { duration: 200 });
  return (
    <Animated.View
      style={{ opacity: there, transform: [{ scale: between(there, [0.9, 1.1, 1.2, 1]) }] }}
    >
      <CfImage uri={uri} width={width} height={height} style={{ width, height }} />
    </Animated.View>
  );
};

/** Fruits one below the other, each over the next by a quarter of its height. */
export const FruitStack = ({
  fruits,
  scale,
  isCandied = true,
  count = fruits.length,
  style,
}: Props) => (
  <View style={[{ alignItems: 'center' }, style]}>
    {fruits.map((fruit, index) => {
      const height = heightOf(fruit, scale);
      return (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: the same fruit may be there several times
          key={index}
          style={{ marginBottom: -0.25 * height, zIndex: 100 - index }}
        >
          <StackedFruit
            uri={isCandied ? fruit.sugarCoatedImage : fruit.normalImage}
            width={(height * fruit.width) / fruit.height}
            height={height}
            isThere={index >= fruits.length - count}
          />
        </View>
      );
    })}
  </View>
);
