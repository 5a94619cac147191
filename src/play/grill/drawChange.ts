import type { GrillFood } from '../../api/GrillFood';
import { drawByWeight } from '../../engine/drawByWeight';

/** What becomes of a food over a fire, and at which of its pictures. */
export interface FoodChange {
  changedFood: GrillFood;
  changingFrame: number;
}

/** One of the changes that a coloured fire can work on a food, or none. */
export const drawChange = ({ grillFoodChanges }: GrillFood, matchStickId: number): FoodChange[] => {
  const drawn = drawByWeight(
    (grillFoodChanges ?? []).filter(
      (change) => change.matchStickId === matchStickId && change.changedGrillFood,
    ),
  );
  return drawn ? [{ changedFood: drawn.changedGrillFood, changingFrame: drawn.changingFrame }] : [];
};
