import type { MiniMartFood, MiniMartRecipe } from '../../../api/MiniMartInfo';

/** What the player has found out in this visit. */
export const isNewlyFound = ({ userMiniMartRecipes }: MiniMartRecipe) =>
  userMiniMartRecipes.some(({ id }) => id === -1);

/** The new recipes that went into a food: also those of what it was made of. */
export const foundIn = (food: MiniMartFood, recipes: readonly MiniMartRecipe[]): number[] =>
  recipes
    .filter(({ miniMartFood }) => miniMartFood.id === food.id)
    .flatMap((recipe) => {
      const others = recipes.filter((other) => other !== recipe);
      const parts = recipe.miniMartRecipeRequirements;
      return [
        ...(isNewlyFound(recipe) ? [recipe.id] : []),
        ...parts.flatMap(({ miniMartFood }) => foundIn(miniMartFood, others)),
      ];
    });
