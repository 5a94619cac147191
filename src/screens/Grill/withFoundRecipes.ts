import type { GrillInfo } from '../../api/GrillInfo';

/** With what was found in this larder: the show tells of it, and from then on it is known. */
export const withFoundRecipes = (info: GrillInfo, foundIds: readonly number[]): GrillInfo => {
  const now = new Date().toISOString();
  return {
    ...info,
    grillRecipes: info.grillRecipes.map((recipe) => {
      const isNew = foundIds.includes(recipe.id) && recipe.userGrillRecipes.length === 0;
      const entry = { id: -1, uid: 0, grillRecipeId: recipe.id, createdAt: now, updatedAt: now };
      return isNew ? { ...recipe, userGrillRecipes: [entry] } : recipe;
    }),
  };
};
