import { MiniMartRecipeType } from '../../../api/enums';
import type { MiniMartInfo } from '../../../api/MiniMartInfo';
import { ASSET_HOST } from '../../../platform/settings';
import type { BookStyle, Recipe } from '../../../play/counter/book/Recipe';

const file = (name: string) => `${ASSET_HOST}/miniMart/recipeBook/${name}.png`;

/** Dark enough for silhouettes on a card of cream. */
const CREAM = { tint: '#E8CF94', ink: '#C4A55A' };

export const BOOK: BookStyle = {
  icon: file('book_icon'),
  cover: file('book_B'),
  page: file('book_F'),
  title: file('title'),
  tab: file('bookmark'),
  tabInk: '#FFFFFF',
  tabShadow: '#68B9FF',
  back: file('button_left'),
  forward: file('button_right'),
  plus: file('plus'),
  equals: file('equal'),
  cards: [
    { picture: file('box_1_1'), ...CREAM },
    { picture: file('box_2'), tint: '#A8E6B0', ink: '#6AB875' },
    { picture: file('box_3'), ...CREAM },
  ],
  secretCard: { picture: file('box_hidden'), tint: '#9FCBE6', ink: '#7BB8D4' },
};

export const recipesOf = ({ miniMartRecipes = [] }: Partial<MiniMartInfo>): Recipe[] =>
  miniMartRecipes.map((recipe) => {
    const parts = recipe.miniMartRecipeRequirements;
    return {
      id: recipe.id,
      number: recipe.orderIndex,
      isHidden: recipe.type === MiniMartRecipeType.HIDDEN,
      ingredients: parts.map(({ miniMartFood }) => miniMartFood.packageImage),
      result: recipe.miniMartFood.packageImage,
      hints: {
        ingredients: parts.map(({ hiddenImagePath = '' }) => hiddenImagePath),
        result: recipe.hiddenImagePath ?? '',
      },
    };
  });
