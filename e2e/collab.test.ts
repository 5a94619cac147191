import { expect, test } from 'vitest';
import type { CollabInfo } from '../src/api/CollabAPI.ts';
import { type Game, takePresents } from './game.ts';
import { playCollab } from './plays/collab.ts';
import { setUp } from './setUp.ts';

const server = setUp();

/** Guests come from the second day on. */
const skipFirstDay = async ({ ask, page }: Game) => {
  const { collabInfo } = await ask<{ collabInfo: CollabInfo }>('/collab/info');
  const fruitIds = collabInfo.guestFruits.map(({ id }) => id);
  await ask('/collab/endEat', { fruitIds, showId: collabInfo.showId });
  await page.reload();
};

test('a guest is found, cooks and eats along, and what was earned is there at Home', async () => {
  const game = await server.open();
  await game.see('Start LIVE');
  await skipFirstDay(game);
  await game.see('Day 2');
  const before = await game.moneyOnServer();
  await takePresents(game);
  await playCollab(game);
  const money = await game.moneyOnServer();
  expect(money).toBeGreaterThan(before);
  await game.see(money.toLocaleString('en-US'));
  expect(game.errors).toEqual([]);
});
