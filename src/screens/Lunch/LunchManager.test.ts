import { expect, test, vi } from 'vitest';
import type { LunchInfo } from '../../api/LunchInfo';
import { LunchManager } from './LunchManager';

const level = (id: number) => ({ id, level: id, maxGauge: 100 * id });
const recipe = (id: number, isOwned: boolean) => ({
  id,
  lunchMenuId: 20 + id,
  userLunchRecipes: isOwned ? [{ lunchRecipeId: id }] : [],
});

const info = {
  lunchMenuLevels: [level(1), level(3), level(2)],
  userLunchMenuLevel: { lunchMenuLevelId: 2, lunchMenuLevel: level(2) },
  lunchRecipes: [recipe(1, true), recipe(2, false), recipe(3, false)],
} as unknown as LunchInfo;

test('a recipe is announced once, and never to whoever had it', () => {
  LunchManager.init(info);
  const announce = vi.fn();
  LunchManager.setOnRecipeDiscovered(announce);
  expect([3, 1, 2, 3].map((id) => LunchManager.addDiscoveredLunchRecipeId(id))).toEqual([
    true,
    false,
    true,
    false,
  ]);
  expect(announce.mock.calls).toEqual([[3], [2]]);
  expect(LunchManager.getDiscoveredLunchRecipeIdList()).toEqual([3, 2]);
});

test('the counter leaves the levels to who comes next', () => {
  LunchManager.init(info);
  LunchManager.isRainbowTime = true;
  LunchManager.staticReset();
  expect(LunchManager.currentLunchMenuLevel?.level).toBe(2);
  expect(LunchManager.highestLunchMenuLevel?.level).toBe(3);
  expect(LunchManager.isRainbowTime).toBe(true);
  expect(LunchManager.getLunchRecipeByMenuId(21)).toBeNull();
});
