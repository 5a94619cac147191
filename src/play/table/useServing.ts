import { Animated } from 'react-native';
import { timing } from '../../kit/animate';
import { between } from '../../kit/between';
import { useAnimatedValue } from '../../kit/hooks/useAnimatedValue';
import { useGlide } from '../../kit/hooks/useGlide';
import type { Point } from '../../platform/contract';
import type { TableFoodEntity } from './TableFoodEntity';

interface Serving extends Omit<Animated.TimingAnimationConfig, 'toValue' | 'useNativeDriver'> {
  /** Where a food comes out of what it was packed in. */
  from: (food: TableFoodEntity) => Point;
  /** All of it is taken away again. */
  isCleared?: boolean;
  onServed: () => void;
}

/** The foods slide out of their parcel to their places, and fade when they are cleared away. */
export const useServing = ({ from, isCleared = false, onServed, ...times }: Serving) => {
  const way = useAnimatedValue(0);
  const cleared = useGlide(isCleared, { duration: 300 });
  return {
    start: () =>
      timing(way, { toValue: 1, ...times }).start(({ finished }) => finished && onServed()),
    styleOf: (food: TableFoodEntity) => {
      const source = from(food);
      return {
        opacity: Animated.multiply(between(way, [0, 0.1, 1]), between(cleared, [1, 0])),
        transform: [
          { translateX: between(way, [source.x - food.x, 0]) },
          { translateY: between(way, [source.y - food.y, 0]) },
        ],
      };
    },
  };
};
