import { Type } from 'typebox';
import type { GrillInfo } from '../../src/api/GrillInfo';
import { type Area, get, report } from '../core/area';
import type { Player } from '../core/player';
import { afterEatingMotions } from '../decor/wardrobe';
import { fanLetterRoutes } from './fanLetters';
import { matchBox } from './matches';
import { grillOf, userLevelsOf } from './progress';
import { recipes } from './recipes';
import { rewardGrill } from './rewardGrill';
import { grillLevels, stands } from './stands';
import { grillTheme } from './theme';

const foodIds = new Set([
  ...stands.flatMap(({ grillPlacements }) =>
    grillPlacements.map(({ grillContainer }) => grillContainer.grillFood.id),
  ),
  ...recipes.map(({ grillFoodId }) => grillFoodId),
]);

const grillInfo = (player: Player, petMotionIds: readonly number[]): GrillInfo => {
  const { uid } = player;
  const { recipes: found } = grillOf(player);
  const when = new Date(player.since).toISOString();
  // Pets like whatever comes off the grill.
  const fed = afterEatingMotions.find(({ petMotionId }) => petMotionIds.includes(petMotionId));
  return {
    grillTheme,
    grillRecipes: recipes.map((recipe) => ({
      ...recipe,
      userGrillRecipes: found.includes(recipe.id)
        ? [{ id: recipe.id, uid, grillRecipeId: recipe.id, createdAt: when, updatedAt: when }]
        : [],
    })),
    grillLevels,
    userGrillLevels: userLevelsOf(player),
    matchBox,
    grillFoodPetMotions: fed
      ? [...foodIds].map((grillFoodId) => ({ grillFoodId, petMotionId: fed.petMotionId }))
      : [],
    grillPresets: [],
  };
};

export const grill: Area = {
  path: '/grill',
  routes: [
    get(
      '/info',
      { petMotionIds: Type.Optional(Type.Array(Type.Integer())), appVersion: Type.String() },
      ({ player, input }) => ({ grillInfo: grillInfo(player, input.petMotionIds ?? []) }),
    ),

    rewardGrill,
    ...fanLetterRoutes,

    report(
      '/addUserGrillRecipe',
      { grillRecipeIdList: Type.Array(Type.Integer(), { maxItems: recipes.length }) },
      ({ player, input }) => {
        const mine = grillOf(player);
        const isNew = ({ id }: { id: number }) =>
          input.grillRecipeIdList.includes(id) && !mine.recipes.includes(id);
        mine.recipes.push(...recipes.filter(isNew).map(({ id }) => id));
        return {};
      },
    ),
  ],
};
