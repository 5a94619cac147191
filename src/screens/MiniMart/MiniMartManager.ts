import type { MiniMartFood, MiniMartInfo, MiniMartRecipe } from '../../api/MiniMartInfo';

type Pair = readonly [MiniMartFood, MiniMartFood];

/** What the player finds out in one visit. */
export class MiniMartManager {
  private readonly recipes: readonly MiniMartRecipe[];
  private discoveredRecipeIdList: readonly number[] = [];

  constructor(
    private readonly info: MiniMartInfo,
    private readonly onRecipeDiscovered: (recipeId: number) => void,
  ) {
    this.recipes = info.miniMartRecipes ?? [];
  }

  /** What two foods become, whichever of them was there first. */
  getMergeRecipe(...[one, other]: Pair): MiniMartRecipe | undefined {
    return this.recipes.find(({ miniMartRecipeRequirements }) => {
      const [a, b, ...more] = miniMartRecipeRequirements.map(({ miniMartFood }) => miniMartFood.id);
      if (more.length > 0) return false;
      return (a === one.id && b === other.id) || (a === other.id && b === one.id);
    });
  }

  /** Announced unless the player knows it already. */
  addDiscoveredRecipeId(recipeId: number): void {
    const recipe = this.recipes.find(({ id }) => id === recipeId);
    if (!recipe || recipe.userMiniMartRecipes.length > 0) return;
    if (this.discoveredRecipeIdList.includes(recipeId)) return;
    this.discoveredRecipeIdList = [...this.discoveredRecipeIdList, recipeId];
    this.onRecipeDiscovered(recipeId);
  }

  /** Its food was taken out of the basket: only what is eaten counts. */
  removeDiscoveredRecipeId(recipeId: number): void {
    this.discoveredRecipeIdList = this.discoveredRecipeIdList.filter((id) => id !== recipeId);
  }

  /** Known before this visit, or found in it. */
  get knownRecipeIds(): number[] {
    const owned = this.recipes.filter(({ userMiniMartRecipes }) => userMiniMartRecipes.length > 0);
    return [...owned.map(({ id }) => id), ...this.discoveredRecipeIdList];
  }

  /** For the show: what was found has a mark in its list of owners. */
  get infoWithDiscoveries(): MiniMartInfo {
    const now = new Date().toISOString();
    return {
      ...this.info,
      miniMartRecipes: this.recipes.map((recipe) =>
        this.discoveredRecipeIdList.includes(recipe.id)
          ? {
              ...recipe,
              userMiniMartRecipes: [
                { id: -1, uid: 0, miniMartRecipeId: recipe.id, createdAt: now, updatedAt: now },
              ],
            }
          : recipe,
      ),
    };
  }
}
