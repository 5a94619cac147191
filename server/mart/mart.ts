import { Type } from 'typebox';
import { UserType } from '../../src/api/enums';
import type { MiniMartInfo } from '../../src/api/MiniMartInfo';
import { type Area, get, report } from '../core/area';
import { earnMoney, memory, type Player } from '../core/player';
import { refuse } from '../core/refuse';
import { finishShow } from '../core/shows';
import { afterEatingMotions } from '../decor/wardrobe';
import { findFood, miniMartFoods } from './foods';
import { recipes } from './recipes';
import { stands } from './stands';

/** Ids of the recipes that a player has found. */
const martOf = memory('miniMart', () => ({ recipes: [] as number[] }));

const foodIds = [
  ...stands.flatMap(({ miniMartPlacements }) =>
    miniMartPlacements.flatMap(({ miniMartContainer }) => miniMartContainer.miniMartFood ?? []),
  ),
  ...recipes.map(({ miniMartFood }) => miniMartFood),
].map(({ mukbangFoodId }) => mukbangFoodId);

const infoFor = (player: Player, petMotionIds: readonly number[]): MiniMartInfo => {
  const { uid } = player;
  const found = martOf(player).recipes;
  const when = new Date(player.since).toISOString();
  const pleased = afterEatingMotions.filter(({ petMotionId }) =>
    petMotionIds.includes(petMotionId),
  );
  return {
    miniMartStands: [...stands],
    miniMartRecipes: recipes.map((recipe) => ({
      ...recipe,
      userMiniMartRecipes: found.includes(recipe.id)
        ? [{ id: recipe.id, uid, miniMartRecipeId: recipe.id, createdAt: when, updatedAt: when }]
        : [],
    })),
    mukbangFoodPetMotions: foodIds.flatMap((mukbangFoodId, i) => {
      const motion = pleased[i % pleased.length];
      return motion ? [{ mukbangFoodId, petMotionId: motion.petMotionId }] : [];
    }),
  };
};

const foodId = Type.Integer();

export const mart: Area = {
  path: '/miniMart',
  routes: [
    get(
      '/info',
      { petMotionIds: Type.Optional(Type.Array(Type.Integer())) },
      ({ player, input }) => ({ miniMartInfo: infoFor(player, input.petMotionIds ?? []) }),
    ),

    get('/miniMartFoods', {}, () => ({ miniMartFoods })),

    get('/miniMartFood', { miniMartFoodId: foodId }, ({ player, input }) => {
      if (player.userType !== UserType.AdminMaster) refuse(403, 'For administrators');
      return { miniMartFood: findFood(input.miniMartFoodId) ?? refuse(404, 'No such food') };
    }),

    report(
      '/rewardMiniMartFood',
      { miniMartFoodIds: Type.Array(foodId, { minItems: 1, maxItems: 5 }) },
      ({ player, input, now }) => {
        const eaten = input.miniMartFoodIds.map(
          (id) => findFood(id) ?? refuse(400, 'No such food'),
        );
        if (!finishShow(player, 'miniMart', now)) return { result: false };
        earnMoney(
          player,
          eaten.reduce((sum, { rewardAmount }) => sum + rewardAmount, 0),
        );
        return { result: true };
      },
    ),

    report(
      '/addUserMiniMartRecipe',
      { miniMartRecipeIdList: Type.Array(Type.Integer(), { maxItems: recipes.length }) },
      ({ player, input }) => {
        const mine = martOf(player);
        const isNew = ({ id }: { id: number }) =>
          input.miniMartRecipeIdList.includes(id) && !mine.recipes.includes(id);
        mine.recipes.push(...recipes.filter(isNew).map(({ id }) => id));
        return {};
      },
    ),
  ],
};
