import { GrillFoodType } from '../src/api/enums';
import type { GrillFood } from '../src/api/GrillFood';

/** A square food, a tenth of a stick long, with so many pictures from raw to done. */
export const fakeGrillFood = (
  id: number,
  stages = 3,
  more: Partial<GrillFood> = {},
): GrillFood => ({
  id,
  name: `Food ${id}`,
  grillTranslations: [],
  type: GrillFoodType.NORMAL,
  size: 100,
  width: 1,
  height: 1,
  overlapAmount: 0,
  stickTopOffset: 15,
  grillingImage: Array.from({ length: stages }, (_, i) => `/${id}-${i}.png`).join(),
  grilledImage: `/${id}.png,/${id}-bitten.png`,
  gaugeAmount: 5,
  gaugeRange: 3,
  emoji: '🍢',
  ...more,
});
