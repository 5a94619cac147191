import { beforeEach, describe, expect, it, test, vi } from 'vitest';
import type { GrillFood } from '../../../api/GrillFood';
import type { GrillInfo, GrillRecipe } from '../../../api/GrillInfo';
import { SCREEN_HEIGHT as H, SCREEN_WIDTH as W } from '../../../kit/layout';
import { GrillManager } from '../GrillManager';
import { Skewers } from './Skewers';
import { finalBase, isFull, middlesOf } from './stack';

const shape = { size: 200, width: 1, height: 1, overlapAmount: 10, stickTopOffset: 12 };
const food = (id: number, more = {}) => ({ ...shape, id, name: '', ...more }) as GrillFood;

describe('foods on a stick', () => {
  // A stick is 0.35 screens long, and a food 200 thousandths of that.
  const height = 0.07 * H;

  it('lie on one another as far as the lower one says', () => {
    const foods = [food(1), food(2, { overlapAmount: 0 }), food(3)];
    const first = 0.09 * H + height / 2;
    const middles = [first, first + 0.9 * height, first + 1.65 * height];
    for (const [i, middle] of middlesOf(foods).entries())
      expect(middle).toBeCloseTo(middles[i] ?? 0);
  });

  it('fill it as soon as the last one reaches the tip', () => {
    const five = [1, 2, 3, 4].map((id) => food(id));
    expect([[], five.slice(1), five].map(isFull)).toEqual([false, false, true]);
  });

  it.each([
    { name: 'few rise to the tip', count: 2, base: 0.88 * 0.35 - 0.035 - 0.063 },
    { name: 'many sink, but never onto the handle', count: 5, base: 0.069 },
    {
      name: 'none has a place without its height',
      count: 1,
      base: 0.09,
      stickTopOffset: undefined,
    },
  ])('in the end: $name', ({ count, base, ...more }) => {
    const foods = Array.from({ length: count }, (_, id) => food(id, more));
    expect(finalBase(foods)).toBeCloseTo(base * H);
  });
});

const recipe = (id: number, ...run: number[]) =>
  ({
    id,
    combinationInfo: run.join(),
    grillFood: food(100 + id),
    userGrillRecipes: [],
  }) as unknown as GrillRecipe;

const on = { onCombine: vi.fn(), onReach: vi.fn(), onReady: vi.fn(), onFull: vi.fn() };

const open = (...grillRecipes: GrillRecipe[]) => {
  const skewers = new Skewers(on);
  const events = { onRecipeDiscovered: vi.fn(), onMergeTriggered: vi.fn() };
  GrillManager.init({ grillRecipes } as GrillInfo, skewers.sticks, events);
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
