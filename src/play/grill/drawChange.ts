import type { GrillFood, GrillFoodChange } from '../../api/GrillFood';

/** What becomes of a food in this fire, and at which of its pictures. */
export interface FoodChange {
  changedFood: GrillFood;
  changingFrame: number;
}

const weightOf = ({ weight }: GrillFoodChange) => weight || 1;

/** One of the changes that a fire can work on a food, or null. */
export const drawChange = (
  { grillFoodChanges }: GrillFood,
  matchStickId: number,
): FoodChange | null => {
  const possible = (grillFoodChanges ?? []).filter(
    (change) => change.matchStickId === matchStickId && change.changedGrillFood,
  );
  let left = Math.random() * possible.reduce((sum, change) => sum + weightOf(change), 0);
  const drawn = possible.find((change) => {
    left -= weightOf(change);
    return left < 0;
  });
  return drawn ? { changedFood: drawn.changedGrillFood, changingFrame: drawn.changingFrame } : null;
};
