import { expect, test } from 'vitest';
import { spendEvening } from './plays/grill.ts';
import { leaveCounter } from './plays/leaveCounter.ts';
import { setUp } from './setUp.ts';

const server = setUp({ SWITCHES: 'allGames' });

/** As if the player had been here before. */
const ALMOST_FULL = {
  rouletteResult: 1,
  acquiredGrillLevelIds: [],
  currentGauge: 65,
  isLevelUp: false,
  isMaxLevel: false,
  isFinalLevelUnlockedInFrontEnd: false,
  currentGrillLevelId: 1,
};

test('an evening at the camp: sticks are filled, lit, grilled and eaten, and what that opens is told', async () => {
  const game = await server.openHome();
  await game.ask('/grill/rewardGrill', ALMOST_FULL);
  const before = await game.moneyOnServer();
  expect(await spendEvening(game)).toEqual([
    'You can now roast Strawberry!',
    'You can now roast Cherry Tomato!',
  ]);
  expect(await game.moneyOnServer()).toBe(before + 300);
  await leaveCounter(game);
  expect(game.errors).toEqual([]);
});
