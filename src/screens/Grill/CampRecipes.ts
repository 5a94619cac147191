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

interface Events {
  /** The first time that the player ever finds it. */
  onDiscovered: (recipe: GrillRecipe) => void;
  onFeast: (rule: MergingRule) => void;
}

/** What can become of foods on sticks, and what the player has found out in this visit. */
export class CampRecipes {
  readonly combinationRules: readonly CombinationRule[];
  /** Neighbours that became something, and feasts, whether new or not. */
  combinationCount = 0;
  /** A feast is being made, and nothing else will come of the sticks. */
  isMerging = false;
  private readonly recipes: readonly GrillRecipe[];
  private readonly mergingRules: readonly MergingRule[];
  private readonly found: number[] = [];

  constructor(
    { grillRecipes }: Pick<GrillInfo, 'grillRecipes'>,
    private readonly on: Events,
  ) {
    this.recipes = grillRecipes;
    this.combinationRules = combinationRulesOf(grillRecipes);
    this.mergingRules = mergingRulesOf(grillRecipes);
  }

  /** In the order in which they were found. */
  get foundIds(): readonly number[] {
    return this.found;
  }

  /** Something has become of foods. */
  note(recipeId: number): void {
    this.combinationCount += 1;
    const recipe = this.recipes.find(({ id }) => id === recipeId);
    const isNew = !this.found.includes(recipeId) && !recipe?.userGrillRecipes.length;
    Reports.attribution('Camping_combination', {
      action: 'camping',
      label: isNew ? 'new' : 'old',
      recipeId: `${recipeId}`,
      foodId: `${recipe?.grillFood.id ?? ''}`,
      foodName: recipe?.grillFood.name ?? '',
    });
    if (!isNew) return;
    this.found.push(recipeId);
    if (recipe) this.on.onDiscovered(recipe);
  }

  /** Whenever the sticks have come to rest: nothing more becomes of neighbours. */
  lookForFeast(sticks: readonly (readonly GrillFood[])[]): void {
    const skewers = sticks.map((foods) => foods.map(({ id }) => id));
    if (this.isMerging || skewers.flat().length < MERGE_CHECK_THRESHOLD) return;
    const rule = this.mergingRules.find(({ skewersPattern }) =>
      matchesMergingPattern(skewers, skewersPattern),
    );
    if (!rule) return;
    this.isMerging = true;
    this.on.onFeast(rule);
  }
}
