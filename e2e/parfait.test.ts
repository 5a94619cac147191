import { expect, test } from 'vitest';
import { visitCafe } from './plays/parfait.ts';
import { setUp } from './setUp.ts';

const server = setUp({ SWITCHES: 'allGames' });

/** Three layers and three scoops at 90 each, and cherries. */
const PAID = 6 * 90 + 60;

test('a player makes a parfait at the café, eats it, and gets the recipe book for the next one', async () => {
  const game = await server.openHome();
  const before = await game.moneyOnServer();
  await visitCafe(game);
  expect(await game.moneyOnServer()).toBe(before + PAID);
  await game.see('You got the recipe book!');
  expect(game.errors).toEqual([]);
});
