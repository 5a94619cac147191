import { Type } from 'typebox';
import type { LunchInfo, LunchSchool } from '../../src/api/LunchInfo';
import { type Area, get, report } from '../core/area';
import type { Player } from '../core/player';
import { refuse } from '../core/refuse';
import { christmasSchool } from './christmas';
import { recipes } from './combinations';
import { endLunch } from './endLunch';
import { lunchOf, menuLevels } from './progress';
import { school } from './school';

const lunchInfo = (player: Player, lunchSchool: LunchSchool): LunchInfo => {
  const { uid } = player;
  const { level, gauge, recipes: found } = lunchOf(player);
  const lunchMenuLevel =
    menuLevels.find(({ id }) => id === level) ?? refuse(500, 'No such lunch level');
  const when = new Date(player.since).toISOString();
  return {
    lunchSchool,
    lunchMenuLevels: menuLevels,
    userLunchMenuLevel: {
      id: uid,
      uid,
      lunchMenuLevelId: lunchMenuLevel.id,
      currentGauge: gauge,
      lunchMenuLevel,
    },
    lunchRecipes: recipes.map((recipe) => ({
      ...recipe,
      userLunchRecipes: found.includes(recipe.id)
        ? [{ id: recipe.id, uid, lunchRecipeId: recipe.id, createdAt: when, updatedAt: when }]
        : [],
    })),
    maxLevelRainbowProb: 0.5,
  };
};

export const lunch: Area = {
  path: '/lunch',
  routes: [
    get(
      '/info',
      { lunchSchoolId: Type.Integer({ minimum: 1, maximum: 2 }), version: Type.String() },
      ({ player, input, isOn }) => {
        const isChristmas = input.lunchSchoolId === christmasSchool.id && isOn('christmasLunch');
        return { lunchInfo: lunchInfo(player, isChristmas ? christmasSchool : school) };
      },
    ),

    endLunch,

    report(
      '/addUserLunchRecipe',
      { lunchRecipeIdList: Type.Array(Type.Integer(), { maxItems: recipes.length }) },
      ({ player, input }) => {
        const mine = lunchOf(player);
        const isNew = ({ id }: { id: number }) =>
          input.lunchRecipeIdList.includes(id) && !mine.recipes.includes(id);
        mine.recipes.push(...recipes.filter(isNew).map(({ id }) => id));
        return {};
      },
    ),
  ],
};
