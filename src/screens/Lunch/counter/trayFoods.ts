import type { LunchInfo, LunchTrayFood, LunchTrayFoods } from '../../../api/LunchInfo';
import type { LunchMenuRecord } from '../../../api/LunchMenu';
import { listOf } from '../../../play/table/EdibleFood';
import type { Serving } from './dropOn';
import { inRows } from './trayPlaces';

/** The first food of a menu that fills no place of the tray: a drink, or a rainbow treat. */
export const trayFoodOf = (lunchMenu: LunchMenuRecord): LunchTrayFood | null => {
  const [food] = lunchMenu.lunchFoods;
  return food ? { ...food, lunchMenu } : null;
};

/** What is eaten of a serving: no more of its pictures than were put on the tray. */
const servedFood = ({ menu, food, stage }: Serving): LunchTrayFood => ({
  ...food,
  foodBoxImage: listOf(food.foodBoxImage)
    .slice(-stage - 1)
    .join(),
  pickedImage: listOf(food.pickedImage).slice(-stage).join(),
  lunchMenu: menu,
});

/** The tray as the show gets it. */
export const trayFoods = (servings: readonly (Serving | null)[]): LunchTrayFoods =>
  inRows(servings.map((serving) => serving && servedFood(serving)));

/** With what was found at the counter: nothing of it is new at the next tray. */
export const withFoundRecipes = (info: LunchInfo, foundIds: readonly number[]): LunchInfo => {
  const now = new Date().toISOString();
  return {
    ...info,
    lunchRecipes: info.lunchRecipes.map((recipe) => {
      const isNew = foundIds.includes(recipe.id) && recipe.userLunchRecipes.length === 0;
      const entry = { id: -1, uid: 0, lunchRecipeId: recipe.id, createdAt: now, updatedAt: now };
      return isNew ? { ...recipe, userLunchRecipes: [entry] } : recipe;
    }),
  };
};
