import type { GrillFood } from '../../api/GrillFood';
import type { GrillRecipe } from '../../api/GrillInfo';
import { parsePlatingData } from './parsePlatingData';
import { readMergingInfo } from './readMergingInfo';

/** Neighbours on a stick that become one food. */
export interface CombinationRule {
  grillRecipeId: number;
  /** Food ids, from the bottom up. */
  pattern: number[];
  combinationFood: GrillFood;
}

/** Whole sticks that become a feast. */
export interface MergingRule {
  grillRecipeId: number;
  skewersPattern: number[][];
  mergedFood: GrillFood;
}

const idsIn = (text: string) =>
  text
    .split(',')
    .filter((piece) => piece.trim())
    .map(Number)
    .filter((id) => !Number.isNaN(id));

/** Whether a food that turns all by itself would in the end turn into itself, and so for ever. */
const isEndless = ({ pattern, combinationFood }: CombinationRule, rules: CombinationRule[]) => {
  if (pattern.length > 1) return false;
  let { id } = combinationFood;
  for (let steps = 0; steps <= rules.length; steps++) {
    if (id === pattern[0]) return true;
    const next = rules.find((rule) => rule.pattern.length === 1 && rule.pattern[0] === id);
    if (!next) return false;
    id = next.combinationFood.id;
  }
  return true;
};

export const combinationRulesOf = (recipes: readonly GrillRecipe[]): CombinationRule[] => {
  const rules: CombinationRule[] = [];
  for (const { id, combinationInfo, grillFood } of recipes) {
    const pattern = idsIn(combinationInfo);
    const rule = { grillRecipeId: id, pattern, combinationFood: grillFood };
    if (pattern.length > 0 && !isEndless(rule, rules)) rules.push(rule);
  }
  return rules;
};

/** Only feasts that can be put on a plate: the sticks are gone by then. */
export const mergingRulesOf = (recipes: readonly GrillRecipe[]): MergingRule[] =>
  recipes.flatMap(({ id, mergingInfo, grillFood }) => {
    const info = readMergingInfo(mergingInfo);
    if (!info || !parsePlatingData(grillFood.platingData)) return [];
    return [
      { grillRecipeId: id, skewersPattern: info.mergeCombinationData, mergedFood: grillFood },
    ];
  });

const isSame = (one: readonly number[], other: readonly number[]) =>
  one.length === other.length && one.every((id, i) => id === other[i]);

/** Whether each pattern is one of the sticks. What lies on the others doesn't matter. */
export const matchesMergingPattern = (
  skewers: readonly (readonly number[])[],
  skewersPattern: readonly (readonly number[])[],
): boolean => {
  const left = [...skewers];
  return skewersPattern.every((pattern) => {
    const index = left.findIndex((skewer) => isSame(skewer, pattern));
    if (index >= 0) left.splice(index, 1);
    return index >= 0;
  });
};

/** What becomes of neighbours on a stick, and how low the first of them is: the first rule that fits. */
export const combinationIn = (
  foods: readonly { id: number }[],
  rules: readonly CombinationRule[],
): { rule: CombinationRule; start: number } | null => {
  for (const rule of rules) {
    const start = foods.findIndex((_, i) => rule.pattern.every((id, j) => foods[i + j]?.id === id));
    if (start >= 0) return { rule, start };
  }
  return null;
};
