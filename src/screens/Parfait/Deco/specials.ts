import type { ParfaitContainer, ParfaitFood } from '../../../api/ParfaitFood';
import type { ParfaitInfo } from '../../../api/ParfaitInfo';
import { readJson } from '../../../kit/utils/readJson';
import { openOn, type Stand } from '../../../play/counter/Container';

const sorted = (ids: readonly number[]) => [...ids].sort((a, b) => a - b).join();

const madeOf = ({ combinationInfo }: ParfaitContainer): number[] => {
  const info = readJson(combinationInfo) as { parfaitContainerIds?: number[] } | null;
  return info?.parfaitContainerIds ?? [];
};

/** What a whole parfait of these foods turns out to be, if anything. The order plays no part. */
export const specialOf = (
  { parfaitStands }: ParfaitInfo,
  foods: readonly ParfaitFood[],
): ParfaitContainer | undefined => {
  const used = sorted(foods.map(({ parfaitContainerId }) => parfaitContainerId));
  return parfaitStands
    .flatMap(({ parfaitPlacements }) => parfaitPlacements)
    .map(({ parfaitContainer }) => parfaitContainer)
    .find((container) => sorted(madeOf(container)) === used);
};

/** What one of the decorations on these stands would turn a parfait into. */
export const specialsWith = (
  info: ParfaitInfo,
  foods: readonly ParfaitFood[],
  stands: readonly Stand<ParfaitContainer>[],
): ParfaitFood[] =>
  openOn(stands)
    .flatMap(({ food }) => food.parfaitFoods)
    .flatMap((crown) => specialOf(info, [...foods, crown])?.parfaitFoods ?? []);

/** The recipe that makes it. Hidden ones are in no book, but can be found all the same. */
export const recipeOf = ({ parfaitRecipes }: ParfaitInfo, special: ParfaitContainer) =>
  parfaitRecipes.find(({ parfaitFoodId }) => parfaitFoodId === special.parfaitFoods[0]?.id);

/** The record with one more recipe in the player's book. */
export const withFound = (info: ParfaitInfo, parfaitRecipeId: number): ParfaitInfo => ({
  ...info,
  parfaitRecipes: info.parfaitRecipes.map((recipe) =>
    recipe.id === parfaitRecipeId
      ? { ...recipe, userParfaitRecipes: [{ id: 0, uid: 0, parfaitRecipeId }] }
      : recipe,
  ),
});
