import { GrillFoodType } from '../../api/enums';
import { GrillAPI } from '../../api/GrillAPI';

/** By food id, from the bottom up. A coloured fire changes at least one of them. */
const STICKS = [
  [3, 7, 10, 14],
  [8, 1, 5, 4],
  [13, 2, 15],
];

let opened = 0;

/** Three full sticks over a fire, which has another colour each time. */
export const sampleSticks = async () => {
  const { grillInfo } = await GrillAPI.getGrillInfo({ appVersion: '1' });
  const { grillTheme, matchBox } = grillInfo;
  const foods = grillTheme.grillStands
    .flatMap(({ grillPlacements }) => grillPlacements)
    .map(({ grillContainer }) => grillContainer.grillFood);
  const box = matchBox.matchBoxSticks[opened % matchBox.matchBoxSticks.length];
  if (!box) throw new RangeError('An empty box of matches');
  opened += 1;
  return {
    grillInfo,
    grillFoods: STICKS.map((ids) =>
      ids.flatMap((id) => foods.find((food) => food.id === id) ?? []),
    ),
    matchStick: box.matchStick,
  };
};

/** What comes off the fire: sticks, then a feast, and so on. */
export const sampleMeal = async () => {
  const { grillInfo, grillFoods } = await sampleSticks();
  const feasts = grillInfo.grillRecipes
    .map(({ grillFood }) => grillFood)
    .filter(({ type }) => type === GrillFoodType.MERGED);
  const feast = opened % 2 === 0 && feasts[(opened / 2) % feasts.length];
  return feast ? { grillInfo, mergedGrillFood: feast } : { grillInfo, grillFoods };
};
