import type { RecipeBookStyle } from '../../../api/RecipeBookStyle';
import { ThemeColors } from '../../../kit/ThemeColors';
import type { BookStyle } from './Recipe';

export const bookStyleOf = (book: RecipeBookStyle): BookStyle => ({
  icon: book.bookIconImage,
  cover: book.bookBgImage,
  page: book.pageImage,
  title: book.titleImage,
  tab: book.progressTabImage,
  tabInk: book.progressTabTextColor ?? ThemeColors.white,
  tabShadow: book.progressTabTextShadowColor ?? 'transparent',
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
