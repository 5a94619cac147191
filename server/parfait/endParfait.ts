import { Type } from 'typebox';
import { ParfaitFoodType as Kind } from '../../src/api/enums';
import type { ParfaitFood } from '../../src/api/ParfaitFood';
import { report } from '../core/area';
import { earnMoney } from '../core/player';
import { finishShow } from '../core/shows';
import { noteDone } from '../quest/progress';
import { parfaitRecipes } from './cafe';
import { containers, foods } from './containers';
import { levels } from './levels';
import { cafeOf, isOpen, type Progress, pointsAt } from './progress';

const SCOOPS = [
  Kind.NoToppingIceCreamScoop,
  Kind.ToppingIceCreamScoop,
  Kind.FullToppingIceCreamScoop,
];
/** What may be in each place of a parfait. */
const PLACES: readonly (readonly Kind[])[] = [
  [Kind.StackFloor1, Kind.Combination],
  [Kind.StackFloor2],
  [Kind.StackFloor3],
  SCOOPS,
  SCOOPS,
  SCOOPS,
  [Kind.Decorator],
];

const containerOf = (id: number) => containers.find((container) => container.id === id);

/** The ingredients of a special, or the one that it is. */
const ingredientsOf = ({ parfaitContainerId }: ParfaitFood): number[] => {
  const info = containerOf(parfaitContainerId)?.combinationInfo;
  return info ? JSON.parse(info).parfaitContainerIds : [parfaitContainerId];
};

const isServed = (food: ParfaitFood, mine: Progress) =>
  ingredientsOf(food).every((id) => isOpen(containerOf(id)?.parfaitLevelId ?? 0, mine));

/** What these foods can have filled at most. */
const mostPoints = (eaten: readonly ParfaitFood[]) =>
  eaten.reduce((sum, { foodBoxImage, gaugeAmount, gaugeRange }) => {
    const bites = foodBoxImage.split(',').length - 1;
    return sum + bites * (gaugeAmount + gaugeRange);
  }, 0);

/** Pays what was eaten, and lets the levels rise as far as that can have filled them. */
export const endParfait = report(
  '/end',
  {
    acquiredParfaitLevelIds: Type.Array(Type.Integer(), { maxItems: levels.length }),
    parfaitFoodIds: Type.Array(Type.Integer(), { maxItems: PLACES.length }),
    currentGauge: Type.Integer({ minimum: 0 }),
    isLevelUp: Type.Boolean(),
    isMaxLevel: Type.Boolean(),
    isFinalLevelUnlockedInFrontEnd: Type.Boolean(),
    currentParfaitLevelId: Type.Integer(),
  },
  ({ player, input, now }) => {
    const mine = cafeOf(player);
    const served = input.parfaitFoodIds.flatMap((id, place) => {
      const food = foods.get(id);
      return food && PLACES[place]?.includes(food.type) && isServed(food, mine) ? food : [];
    });
    const special = served.find(({ type }) => type === Kind.Combination);
    const eaten = special ? [special] : served;
    if (eaten.length === 0 || !finishShow(player, 'parfait', now)) return { statusCode: 201 };

    const last = input.acquiredParfaitLevelIds.at(-1);
    const level = last ? levels.find(({ id }) => id === last) : levels[mine.level - 1];
    if (level && input.currentGauge <= level.maxGauge && !input.isMaxLevel) {
      const isComplete = input.isFinalLevelUnlockedInFrontEnd || (mine.isComplete && !last);
      const reached = { level: level.level, gauge: input.currentGauge, isComplete };
      const filled = pointsAt(reached) - pointsAt(mine);
      if (filled >= 0 && filled <= mostPoints(eaten)) Object.assign(mine, reached);
    }

    earnMoney(
      player,
      eaten.reduce((sum, { rewardAmount }) => sum + rewardAmount, 0),
    );
    // The report of its discovery may have got lost.
    const recipe = parfaitRecipes.find(({ parfaitFoodId }) => parfaitFoodId === special?.id);
    if (recipe && !mine.recipes.includes(recipe.id)) mine.recipes.push(recipe.id);
    const ids = eaten.map(({ id }) => id);
    noteDone(player, 'parfait', 'play', ids);
    noteDone(player, 'parfait', 'food', ids);
    return { statusCode: 201 };
  },
);
