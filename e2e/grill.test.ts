import { expect, test } from 'vitest';
import { spendEvening } from './plays/grill.ts';
import { leaveCounter } from './plays/leaveCounter.ts';
import { setUp } from './setUp.ts';

const server = setUp({ SWITCHES: 'allGames' });

test('an evening at the camp: three sticks are filled, lit, grilled and eaten, and the larder opens again', async () => {
  const game = await server.openHome();
  const before = await game.moneyOnServer();
  await spendEvening(game);
  expect(await game.moneyOnServer()).toBe(before + 300);
  await leaveCounter(game);
  expect(game.errors).toEqual([]);
});
