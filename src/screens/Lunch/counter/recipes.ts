import { LunchFoodSlotType, LunchRecipeStatus } from '../../../api/enums';
import type { LunchInfo, LunchRecipeBookStyle } from '../../../api/LunchInfo';
import type { LunchMenuRecord } from '../../../api/LunchMenu';
import type { BookStyle, Recipe } from '../../../play/counter/book/Recipe';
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

export const bookStyleOf = (book: LunchRecipeBookStyle): BookStyle => ({
  icon: book.bookIconImage,
  cover: book.bookBgImage,
  page: book.pageImage,
  title: book.titleImage,
  tab: book.progressTabImage,
  tabInk: book.progressTabTextColor,
  tabShadow: book.progressTabTextShadowColor,
  back: book.pageLeftButtonImage,
  forward: book.pageRightButtonImage,
  plus: book.recipePlusImage,
  equals: book.recipeEqualsImage,
  cards: [
    { picture: book.boxOneImage, tint: book.boxOneTintColor, ink: book.boxOneNumberColor },
    { picture: book.boxTwoImage, tint: book.boxTwoTintColor, ink: book.boxTwoNumberColor },
    { picture: book.boxThreeImage, tint: book.boxThreeTintColor, ink: book.boxThreeNumberColor },
  ],
  secretCard: {
    picture: book.boxSecretImage,
    tint: book.boxSecretTintColor,
    ink: book.boxSecretNumberColor,
  },
});
