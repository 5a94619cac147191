import { beforeEach, expect, test, vi } from 'vitest';
import type { GrillFood } from '../../api/GrillFood';
import type { GrillRecipe } from '../../api/GrillInfo';
import { Reports } from '../../platform/reports';
import { CampRecipes } from './CampRecipes';
import { combinationRulesOf, matchesMergingPattern } from './recipeRules';

const food = (id: number) => ({ id, name: `Food ${id}` }) as GrillFood;
const plate = JSON.stringify({ image: '/plate.png', width: 1, height: 1, size: 100 });

const recipe = (id: number, more: Partial<GrillRecipe> = {}) =>
  ({
    id,
    combinationInfo: '',
    mergingInfo: '',
    grillFood: food(100 + id),
    userGrillRecipes: [],
    ...more,
  }) as unknown as GrillRecipe;

const feast = (id: number, sticks: unknown, platingData = plate) =>
  recipe(id, {
    mergingInfo: JSON.stringify(sticks),
    grillFood: { ...food(100 + id), platingData },
  });

const events = { onDiscovered: vi.fn(), onFeast: vi.fn() };
const open = (grillRecipes: GrillRecipe[]) => new CampRecipes({ grillRecipes }, events);

beforeEach(() => {
  vi.clearAllMocks();
});

test('a recipe is announced once, never to whoever knew it, and each time it is counted', () => {
  const report = vi.spyOn(Reports, 'attribution');
  const owned = { userGrillRecipes: [{ id: 1 }] } as Partial<GrillRecipe>;
  const recipes = open([recipe(1, owned), recipe(2), recipe(3)]);
  for (const id of [3, 1, 2, 3]) recipes.note(id);
  expect(events.onDiscovered.mock.calls.map(([{ id }]) => id)).toEqual([3, 2]);
  expect(recipes.foundIds).toEqual([3, 2]);
  expect(recipes.combinationCount).toBe(4);
  expect(report).toHaveBeenLastCalledWith(
    'Camping_combination',
    expect.objectContaining({ label: 'old', recipeId: '3', foodId: '103', foodName: 'Food 103' }),
  );
});

test.each<[sticks: number[][], feast: number | null]>([
  [[[5, 9], [7], []], 1],
  [[[7], [8], [5, 9]], 1],
  [[[9, 5], [7], []], null],
  [[[5, 9, 7], [], []], null],
  // Two foods are no feast yet, even where a recipe asks for no more.
  [[[4, 4], [], []], null],
  [[[4, 4], [3], []], 2],
  [[[5, 9], [7], [4, 4]], 1],
])('sticks %j become feast %j', (sticks, id) => {
  const broken = recipe(8, { mergingInfo: '{"mergeCombinationData"' });
  const unplated = feast(9, [[9, 5], [7]], '{}');
  const recipes = open([
    broken,
    unplated,
    feast(1, { mergeCombinationData: [[5, 9], [7]] }),
    feast(2, [[4, 4]]),
  ]);
  for (let rest = 0; rest < 2; rest++) recipes.lookForFeast(sticks.map((ids) => ids.map(food)));
  const made = events.onFeast.mock.calls.map(([rule]) => rule.grillRecipeId);
  expect(made).toEqual(id === null ? [] : [id]);
});

test('equal patterns need as many sticks', () => {
  expect(matchesMergingPattern([[1], [2], [1]], [[1], [1]])).toBe(true);
  expect(matchesMergingPattern([[1], [2], [3]], [[1], [1]])).toBe(false);
});

test('foods that would turn into each other for ever stay as they are', () => {
  const turns = (id: number, from: string, to: number) =>
    recipe(id, { combinationInfo: from, grillFood: food(to) });
  const rules = combinationRulesOf([
    turns(1, ' 1, x,2 ', 1),
    turns(2, '3', 4),
    turns(3, '4', 3),
    turns(4, '5', 5),
    turns(5, '', 6),
  ]);
  expect(rules.map(({ grillRecipeId, pattern }) => [grillRecipeId, pattern])).toEqual([
    [1, [1, 2]],
    [2, [3]],
  ]);
});
