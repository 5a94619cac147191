import type { LunchInfo } from '../../api/LunchInfo';
import type { LunchMenuLevel, LunchRecipe } from '../../api/LunchMenu';

/**
 * What the canteen's screens know of one another. The counter notes which recipes were found. The show
 * moves the level and its gauge on, and the result reads them when it chooses the next tray.
 */
export class LunchManager {
  /** The level in which the screen began, the one reached since, and the last one of all. */
  static currentLunchMenuLevel: LunchMenuLevel | null = null;
  static nextLunchMenuLevel: LunchMenuLevel | null = null;
  static highestLunchMenuLevel: LunchMenuLevel | null = null;
  /** Filled in the level that the show's gauge shows. */
  static currentGauge = 0;
  /** A level was completed. */
  static isLevelUp = false;
  /** How many were while the show ran. */
  static numOfLevelUp = 0;
  /** The first one was full before the show. */
  static isAutoLevelUp = false;
  /** There was nothing left to fill. */
  static isMaxLevel = false;
  static isRainbowTime = false;

  static lunchRecipes: LunchRecipe[] = [];
  private static initiallyOwnedLunchRecipeIdList: number[] = [];
  private static discoveredLunchRecipeIdList: number[] = [];
  private static onRecipeDiscovered: ((recipeId: number) => void) | null = null;

  /** When the counter opens, and when the show does. */
  static init({ lunchMenuLevels, userLunchMenuLevel, lunchRecipes }: LunchInfo) {
    const { lunchMenuLevelId, lunchMenuLevel } = userLunchMenuLevel;
    LunchManager.currentLunchMenuLevel =
      lunchMenuLevels.find(({ id }) => id === lunchMenuLevelId) ?? lunchMenuLevel;
    LunchManager.highestLunchMenuLevel = lunchMenuLevels.reduce(
      (highest, level) => (level.level >= highest.level ? level : highest),
      LunchManager.currentLunchMenuLevel,
    );
    LunchManager.nextLunchMenuLevel = null;
    LunchManager.currentGauge = 0;
    LunchManager.isLevelUp = false;
    LunchManager.numOfLevelUp = 0;
    LunchManager.isAutoLevelUp = false;
    LunchManager.isMaxLevel = false;
    LunchManager.isRainbowTime = false;
    LunchManager.lunchRecipes = lunchRecipes;
    LunchManager.discoveredLunchRecipeIdList = [];
    LunchManager.initiallyOwnedLunchRecipeIdList = lunchRecipes
      .filter(({ userLunchRecipes }) => userLunchRecipes.length > 0)
      .map(({ id }) => id);
  }

  /** The recipe that makes this menu. Whatever has one was made of two others. */
  static getLunchRecipeByMenuId(menuId: number): LunchRecipe | null {
    return LunchManager.lunchRecipes.find(({ lunchMenuId }) => lunchMenuId === menuId) ?? null;
  }

  /** True, and announced, the first time that the player ever finds it. */
  static addDiscoveredLunchRecipeId(recipeId: number): boolean {
    const known = [
      ...LunchManager.initiallyOwnedLunchRecipeIdList,
      ...LunchManager.discoveredLunchRecipeIdList,
    ];
    if (known.includes(recipeId)) return false;
    LunchManager.discoveredLunchRecipeIdList.push(recipeId);
    LunchManager.onRecipeDiscovered?.(recipeId);
    return true;
  }

  /** Found since the counter opened, in that order. */
  static getDiscoveredLunchRecipeIdList(): number[] {
    return [...LunchManager.discoveredLunchRecipeIdList];
  }

  static setOnRecipeDiscovered(onRecipeDiscovered: (recipeId: number) => void) {
    LunchManager.onRecipeDiscovered = onRecipeDiscovered;
  }

  /** When the counter closes. Level, gauge and rainbow time stay for whoever comes next. */
  static staticReset() {
    LunchManager.lunchRecipes = [];
    LunchManager.initiallyOwnedLunchRecipeIdList = [];
    LunchManager.discoveredLunchRecipeIdList = [];
    LunchManager.onRecipeDiscovered = null;
  }
}
