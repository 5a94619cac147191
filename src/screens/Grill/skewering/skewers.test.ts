import { beforeEach, expect, test, vi } from 'vitest';
import { fakeGrillFood } from '../../../../test/fakeGrillFood';
import type { GrillRecipe } from '../../../api/GrillInfo';
import { SCREEN_HEIGHT as H, SCREEN_WIDTH as W } from '../../../kit/layout';
import { CampRecipes } from '../CampRecipes';
import { Skewers } from './Skewers';
import { isFull } from './stack';

const food = (id: number) => fakeGrillFood(id, 1, { size: 200, overlapAmount: 10 });

test('a stick is full as soon as its last food reaches the tip, however little foods overlap', () => {
  const stick = [1, 2, 3, 4].map((id) => food(id));
  expect([[], stick.slice(1), stick].map(isFull)).toEqual([false, false, true]);
  expect(isFull(stick.map((one) => ({ ...one, overlapAmount: 0 })))).toBe(false);
});

const recipe = (id: number, ...run: number[]) =>
  ({
    id,
    combinationInfo: run.join(),
    grillFood: food(100 + id),
    userGrillRecipes: [],
  }) as unknown as GrillRecipe;

const on = {
  onCombine: vi.fn(),
  onReach: vi.fn(),
  onTake: vi.fn(),
  onReady: vi.fn(),
  onFull: vi.fn(),
};

const open = (...grillRecipes: GrillRecipe[]) => {
  const events = { onDiscovered: vi.fn(), onFeast: vi.fn() };
  const skewers = new Skewers(new CampRecipes({ grillRecipes }, events), on);
  const pass = (ms: number) => {
    for (let time = 0; time < ms; time += 16) skewers.update(16);
  };
  pass(2000);
  /** Lets go of a food over the middle of a stick. */
  const drop = (stick: number, id: number) => {
    const x = W / 2 + (stick - 1) * 0.1 * H;
    const answer = skewers.ask(food(id), { x, y: 0.85 * H, width: 50, height: 50 });
    return answer && skewers.take(answer);
  };
  const ids = () => skewers.grillFoods.map((foods) => foods.map(({ id }) => id));
  return { skewers, pass, drop, ids };
};

beforeEach(() => {
  vi.clearAllMocks();
});

test('neighbours melt, and what becomes of them melts on, whatever is threaded meanwhile', () => {
  const { pass, drop, ids } = open(recipe(1, 1, 2), recipe(2, 101, 3), recipe(3, 2, 3));
  drop(0, 9);
  drop(0, 1);
  pass(1000);
  drop(0, 2);
  pass(350);
  drop(0, 3);
  pass(2000);
  expect(ids()).toEqual([[9, 102], [], []]);
  expect(on.onCombine.mock.calls.map(([rule]) => rule.grillRecipeId)).toEqual([1, 2]);
});

test('the recipe that comes first wins, and of equal runs the lower one', () => {
  const { pass, drop, ids } = open(recipe(1, 5, 5), recipe(2, 4, 5));
  for (const id of [4, 5, 5, 5]) drop(1, id);
  pass(2000);
  expect(ids()[1]).toEqual([4, 101, 5]);
});

test('the larder is ready when no stick is empty, and full when none takes more', () => {
  const { pass, drop } = open();
  for (const stick of [0, 0, 1, 2]) drop(stick, 1);
  expect(on.onReady).toHaveBeenCalledOnce();
  for (const stick of [0, 0, 1, 1, 1, 2, 2]) drop(stick, 1);
  pass(1000);
  expect(on.onFull).not.toHaveBeenCalled();
  expect([drop(0, 1), drop(2, 1)]).toEqual(['refused', 'taken']);
  expect(on.onFull).not.toHaveBeenCalled();
  pass(1000);
  expect(on.onFull).toHaveBeenCalledOnce();
});

test.each([
  ['over the middle of a stick', 0, 0.85, 1],
  ['at its tip', 0, 0.67, 1],
  ['beside it, nearer than a third of its size', 0.045, 0.85, 1],
  ['nearer to the next one, which leans away', 0.11, 0.85, 2],
  ['over its handle', 0, 0.97, null],
  ['high above it', 0, 0.6, null],
])('a food %s', (_, x, y, stick) => {
  const { skewers } = open();
  const held = { x: W / 2 + x * H, y: y * H, width: 0.06 * H, height: 0.06 * H };
  const answer = skewers.ask(food(1), held);
  expect(answer && skewers.sticks.indexOf(answer.stick)).toBe(stick);
});

test('only the stick that a food has come to grows, and says so once', () => {
  const { skewers } = open(recipe(1, 1, 1));
  const over = (stick: number) =>
    skewers.ask(food(1), { x: W / 2 + (stick - 1) * 0.1 * H, y: 0.85 * H, width: 50, height: 50 });
  for (const answer of [over(0), over(0), over(2), null, null]) skewers.hint(answer);
  expect(
    on.onReach.mock.calls.map(([answer]) => answer && skewers.sticks.indexOf(answer.stick)),
  ).toEqual([0, 2, null]);
  expect(skewers.sticks.some(({ isHovered }) => isHovered)).toBe(false);
});
