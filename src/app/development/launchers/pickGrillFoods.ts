import type { GrillFoods } from '../../../api/GrillFood';
import type { GrillInfo } from '../../../api/GrillInfo';
import { drawOne } from '../../../engine/draw';
import { foodsOnStands } from '../../../screens/Grill/foodsOnStands';

/** Three sticks of three foods, others each time. What stands in several places comes more often. */
export const pickGrillFoods = (info: GrillInfo): GrillFoods => {
  const foods = foodsOnStands(info);
  return [1, 2, 3].map(() => [1, 2, 3].flatMap(() => drawOne(foods) ?? []));
};
