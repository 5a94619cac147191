import { MiniMartRecipeType } from '../../src/api/enums';
import type { MiniMartRecipe } from '../../src/api/MiniMartInfo';
import { foodCalled } from './foods';

const { NORMAL, HIDDEN } = MiniMartRecipeType;

type Recipe = Omit<MiniMartRecipe, 'userMiniMartRecipes'>;

/** In the order of the book. What two foods become may become something else again. */
const ROWS: [one: string, other: string, result: string, type?: MiniMartRecipeType][] = [
  ['cup-noodles', 'cheese', 'cheese-noodles'],
  ['fish-pastry', 'soft-ice', 'ice-fish'],
  ['steamed-bun', 'fried-chicken', 'chicken-bun'],
  ['lime-soda', 'ice-tub', 'cream-soda'],
  ['biscuits', 'berry-ice', 'ice-sandwich'],
  ['corn-dog', 'crisps', 'crunch-dog'],
  ['sandwich', 'eggs', 'egg-tower'],
  ['pudding', 'strawberry-milk', 'pudding-parfait'],
  ['fruit-jelly', 'lime-soda', 'fruit-fizz', HIDDEN],
  ['cheese-noodles', 'dumplings', 'star-feast', HIDDEN],
];

export const recipes: readonly Recipe[] = ROWS.map(([one, other, result, type = NORMAL], i) => ({
  id: i + 1,
  orderIndex: i + 1,
  type,
  miniMartFood: foodCalled(result),
  miniMartRecipeRequirements: [one, other].map((name) => ({ miniMartFood: foodCalled(name) })),
}));
