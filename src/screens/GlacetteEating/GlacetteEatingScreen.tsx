import { useRoute } from '@react-navigation/native';
import type { GlacetteTheme, KitchenFruit } from '../../api/KitchenInfo';
import type { RouteParameters } from '../../kit/navigation';
import { LiveShow } from './LiveShow';
import { useShowSetUp } from './useShowSetUp';

declare module '../../kit/navigation' {
  interface RouteParameters {
    /** The skewer in the order in which it was threaded; an empty one opens a gift link. */
    GlacetteEating: {
      fruitList: readonly KitchenFruit[];
      selectedTheme: GlacetteTheme | null;
    };
  }
}

/** The live stream on which five copies of a skewer are eaten. */
export const GlacetteEatingScreen = () => {
  const { fruitList, selectedTheme } = useRoute().params as RouteParameters['GlacetteEating'];
  const show = useShowSetUp(fruitList);
  return show && <LiveShow {...show} selectedTheme={selectedTheme} />;
};
