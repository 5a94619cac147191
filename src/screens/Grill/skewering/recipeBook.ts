import { GrillRecipeStatus } from '../../../api/enums';
import type { GrillFood } from '../../../api/GrillFood';
import type { GrillInfo, GrillRecipe } from '../../../api/GrillInfo';
import { ImageAssets } from '../../../kit/ImageAssets';
import { bookStyleOf } from '../../../play/counter/book/bookStyleOf';
import type { BookStyle, Feast, Recipe } from '../../../play/counter/book/Recipe';
import { foodsOnStands } from '../foodsOnStands';
import { readMergingInfo } from '../readMergingInfo';
import { nameOf, rawPictureOf } from './grillStands';

const recipeOf = (recipe: GrillRecipe, foods: readonly GrillFood[]): Recipe => {
  const { id, orderIndex, status, grillFood, combinationInfo, mergingInfo } = recipe;
  const merging = readMergingInfo(mergingInfo);
  const feast: Feast | undefined = merging
    ? {
        name: nameOf(grillFood),
        page: merging.mergeRecipeBgImage,
        ink: merging.mergeRecipeTextColor,
        tints: merging.mergeIngredientSilhouetteColors,
        resultTint: merging.mergeResultColor,
        card: merging.mergeRecipeBannerImage,
        cardInk: merging.mergeRecipeBannerTextColor,
      }
    : undefined;
  const ingredients = combinationInfo
    .split(',')
    .flatMap((text) => foods.find((food) => food.id === Number(text)) ?? [])
    .map(rawPictureOf);
  return {
    id,
    number: orderIndex,
    isHidden: status === GrillRecipeStatus.HIDDEN,
    ingredients: merging?.mergeRecipeIngredientImage ?? ingredients,
    result: merging?.mergeResultImage || rawPictureOf(grillFood),
    hints: { ingredients: recipe.ingredientImages.split(','), result: recipe.resultImage },
    feast,
  };
};

export const recipesOf = (info: GrillInfo): Recipe[] => {
  const { grillRecipes } = info;
  const foods = [...foodsOnStands(info), ...grillRecipes.map(({ grillFood }) => grillFood)];
  return grillRecipes.map((recipe) => recipeOf(recipe, foods));
};

export const bookOf = ({ grillTheme }: GrillInfo): BookStyle => ({
  ...bookStyleOf(grillTheme.grillRecipeBook),
  zoom: 0.58 / 0.53,
  texture: ImageAssets.grillRecipeBookTextureDot,
});
