import { LunchFoodSlotType, LunchRecipeStatus } from '../../../api/enums';
import type { LunchInfo } from '../../../api/LunchInfo';
import type { LunchMenuRecord } from '../../../api/LunchMenu';
import type { Recipe } from '../../../play/counter/book/Recipe';
import { listOf } from '../../../play/table/EdibleFood';
import { readCombination } from './readCombination';

/** Without a picture of its own, a menu is drawn as it lies in a small place. */
const pictureOf = (menu: LunchMenuRecord | undefined) => {
  if (menu?.iconImage) return menu.iconImage;
  const food = menu?.lunchFoods.find(({ slotType }) => slotType === LunchFoodSlotType.Side);
  return listOf(food?.foodBoxImage)[0] ?? '';
};

export const recipesOf = ({ lunchRecipes, lunchSchool }: LunchInfo): Recipe[] => {
  const menus = lunchSchool.lunchStands.flatMap(({ lunchMenus }) => lunchMenus);
  return lunchRecipes.map(
    ({ id, orderIndex, status, lunchMenu, ingredientImages, resultImage }) => ({
      id,
      number: orderIndex,
      isHidden: status === LunchRecipeStatus.HIDDEN,
      ingredients: readCombination(lunchMenu).lunchMenuIds.map((menuId) =>
        pictureOf(menus.find((menu) => menu.id === menuId)),
      ),
      result: pictureOf(lunchMenu),
      hints: { ingredients: ingredientImages.split(','), result: resultImage },
    }),
  );
};
