import type { GrillFood } from '../../api/GrillFood';
import type { GrillInfo, GrillRecipe } from '../../api/GrillInfo';
import { Reports } from '../../platform/reports';
import {
  type CombinationRule,
  combinationRulesOf,
  type MergingRule,
  matchesMergingPattern,
  mergingRulesOf,
} from './recipeRules';

/** Fewer foods on the sticks together are no feast yet. */
const MERGE_CHECK_THRESHOLD = 3;

/** What the rules see of a stick. */
interface ThreadedStick {
  /** From the bottom up. */
  readonly foods: readonly GrillFood[];
}

/**
 * What the pieces of the camp's larder know of one another: the recipes, those that were found in this
 * visit, and the sticks. `staticReset` forgets all of it when the larder closes.
 */
export class GrillManager {
  static combinationRules: CombinationRule[] = [];
  static mergingRules: MergingRule[] = [];
  /** Neighbours that became something, and feasts, whether new or not. */
  static combinationCount = 0;
  /** A feast is being made, and nothing else will come of the sticks. */
  static isMerging = false;

  private static sticks: readonly ThreadedStick[] = [];
  private static recipes: readonly GrillRecipe[] = [];
  private static discoveredRecipeIdList: number[] = [];
  private static onRecipeDiscovered: ((recipe: GrillRecipe) => void) | null = null;
  private static onMergeTriggered: ((rule: MergingRule) => void) | null = null;

  static init(
    { grillRecipes }: GrillInfo,
    sticks: readonly ThreadedStick[],
    events: {
      onRecipeDiscovered: (recipe: GrillRecipe) => void;
      onMergeTriggered: (rule: MergingRule) => void;
    },
  ) {
    GrillManager.staticReset();
    GrillManager.recipes = grillRecipes;
    GrillManager.combinationRules = combinationRulesOf(grillRecipes);
    GrillManager.mergingRules = mergingRulesOf(grillRecipes);
    GrillManager.sticks = sticks;
    GrillManager.onRecipeDiscovered = events.onRecipeDiscovered;
    GrillManager.onMergeTriggered = events.onMergeTriggered;
  }

  /** True, and announced, the first time that the player ever finds it. */
  static addDiscoveredRecipeId(recipeId: number): boolean {
    GrillManager.combinationCount += 1;
    const recipe = GrillManager.recipes.find(({ id }) => id === recipeId);
    const isNew =
      !GrillManager.discoveredRecipeIdList.includes(recipeId) && !recipe?.userGrillRecipes.length;
    Reports.attribution('Camping_combination', {
      action: 'camping',
      label: isNew ? 'new' : 'old',
      recipeId: `${recipeId}`,
      foodId: `${recipe?.grillFood.id ?? ''}`,
      foodName: recipe?.grillFood.name ?? '',
    });
    if (!isNew) return false;
    GrillManager.discoveredRecipeIdList.push(recipeId);
    if (recipe) GrillManager.onRecipeDiscovered?.(recipe);
    return true;
  }

  /** Found in this visit, in that order. */
  static getDiscoveredRecipeIdList(): number[] {
    return [...GrillManager.discoveredRecipeIdList];
  }

  /** Whenever the sticks have come to rest: nothing more becomes of neighbours. */
  static updateTotalFoodsCount() {
    const skewers = GrillManager.sticks.map(({ foods }) => foods.map(({ id }) => id));
    if (GrillManager.isMerging || skewers.flat().length < MERGE_CHECK_THRESHOLD) return;
    const rule = GrillManager.mergingRules.find(({ skewersPattern }) =>
      matchesMergingPattern(skewers, skewersPattern),
    );
    if (!rule) return;
    GrillManager.isMerging = true;
    GrillManager.onMergeTriggered?.(rule);
  }

  /** Nothing happens when another larder, with other sticks, has opened since. */
  static staticReset(sticks = GrillManager.sticks) {
    if (sticks !== GrillManager.sticks) return;
    GrillManager.combinationRules = [];
    GrillManager.mergingRules = [];
    GrillManager.combinationCount = 0;
    GrillManager.isMerging = false;
    GrillManager.sticks = [];
    GrillManager.recipes = [];
    GrillManager.discoveredRecipeIdList = [];
    GrillManager.onRecipeDiscovered = null;
    GrillManager.onMergeTriggered = null;
  }
}
