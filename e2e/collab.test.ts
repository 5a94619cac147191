import { expect, test } from 'vitest';
import type { CollabInfo } from '../src/api/CollabAPI.ts';
import { type Game, takePresents } from './game.ts';
import { setUp } from './setUp.ts';
import { boilSyrup, handOf, type Place, takeResult, threadSkewer } from './skewerLoop.ts';

const server = setUp();

const STICK = { fruit: [0.19, 0.39], tip: [0.565, 0.43], below: [0.565, 0.55] } satisfies {
  [name: string]: Place;
};

/** Guests come from the second day on. */
const skipFirstDay = async ({ ask, page }: Game) => {
  const { collabInfo } = await ask<{ collabInfo: CollabInfo }>('/collab/info');
  const fruitIds = collabInfo.guestFruits.map(({ id }) => id);
  await ask('/collab/endEat', { fruitIds, showId: collabInfo.showId });
  await page.reload();
};

/** In turn to the guest's mouth and to the player's. */
const feedBoth = async (game: Game) => {
  const { drag } = handOf(game);
  for (let i = 0; i < 6; i += 1) {
    const mouth = i % 2 ? 0.68 : 0.32;
    const pushes = Array.from({ length: 14 }, (_, k): Place => [mouth, 0.56 - 0.02 * k]);
    await drag([[0.12 + 0.14 * i, 0.62], ...pushes], 500);
  }
};

test('a guest is found, cooks and eats along, and what was earned is there at Home', async () => {
  const game = await server.open();
  await game.see('Start LIVE');
  await skipFirstDay(game);
  await game.see('Day 2');
  const before = await game.moneyOnServer();
  await takePresents(game);
  await game.press('Collab');
  await game.see(game.page.getByLabel('Next', { exact: true }));
  await game.pass(1500);
  await threadSkewer(game, { stick: STICK });
  await boilSyrup(game, '[Live] Let’s Collab!');
  await game.pass(1500);
  await feedBoth(game);
  await takeResult(game);
  const money = await game.moneyOnServer();
  expect(money).toBeGreaterThan(before);
  await game.see(money.toLocaleString('en-US'));
  expect(game.errors).toEqual([]);
});
