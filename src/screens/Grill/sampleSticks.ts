import { GrillFoodType } from '../../api/enums';
import { GrillAPI } from '../../api/GrillAPI';
import { drawOne } from '../../engine/draw';
import { climbOf } from '../../play/show/gauge/climbing';
import { levelsToFill } from './eating/grillProgress';
import { foodsOnStands } from './foodsOnStands';

/** By food id, from the bottom up. A coloured fire changes at least one of them. */
const STICKS = [
  [3, 7, 10, 14],
  [8, 1, 5, 4],
  [13, 2, 15],
];

/** Three full sticks over a fire, which has another colour each time. */
export const sampleSticks = async () => {
  const { grillInfo } = await GrillAPI.getGrillInfo({ appVersion: '1' });
  const foods = foodsOnStands(grillInfo);
  const box = drawOne(grillInfo.matchBox.matchBoxSticks);
  if (!box) throw new RangeError('An empty box of matches');
  return {
    grillInfo,
    grillFoods: STICKS.map((ids) =>
      ids.flatMap((id) => foods.find((food) => food.id === id) ?? []),
    ),
    matchStick: box.matchStick,
  };
};

/** The same after a show that has filled nothing. */
export const eatenSticks = async () => {
  const sticks = await sampleSticks();
  const filling = levelsToFill(sticks.grillInfo);
  const [level = null] = filling.levels;
  return { ...sticks, climb: climbOf(filling, { ...filling, level, filled: [] }) };
};

/** The parts of a feast, and a fire for them: others each time. */
export const sampleFeast = async () => {
  const { grillInfo, matchStick } = await sampleSticks();
  const results = grillInfo.grillRecipes.map(({ grillFood }) => grillFood);
  const food = drawOne(results.filter(({ type }) => type === GrillFoodType.MERGED));
  if (!food) throw new RangeError('No feast at all');
  return { grillInfo, matchStick, food };
};
