import { Animated, Easing } from 'react-native';
import { timing } from '../../kit/animate';
import { between } from '../../kit/between';
import { useAnimatedValue } from '../../kit/hooks/useAnimatedValue';
import { useGlide } from '../../kit/hooks/useGlide';
import type { TableFoodEntity } from '../../play/table/TableFoodEntity';
import { tablePlace } from '../../play/table/tablePlace';

/** Where the dishes come out of the parcel. */
const SOURCE = tablePlace(0, 0.62);

/** The dishes slide out of the parcel to their places, and fade when they are cleared away. */
export const useServing = (isCleared: boolean, onServed: () => void) => {
  const way = useAnimatedValue(0);
  const cleared = useGlide(isCleared, { duration: 300 });
  return {
    start: () =>
      timing(way, { toValue: 1, duration: 500, delay: 300, easing: Easing.out(Easing.quad) }).start(
        ({ finished }) => finished && onServed(),
      ),
    styleOf: ({ x, y }: TableFoodEntity) => ({
      opacity: Animated.multiply(between(way, [0, 0.1, 1]), between(cleared, [1, 0])),
      transform: [
        { translateX: between(way, [SOURCE.x - x, 0]) },
        { translateY: between(way, [SOURCE.y - y, 0]) },
      ],
    }),
  };
};
