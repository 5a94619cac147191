import { expect, test } from 'vitest';
import { haveLunch, LUNCH_PAYS } from './plays/lunch.ts';
import { setUp } from './setUp.ts';

const server = setUp({ SWITCHES: 'allGames' });

test('a player fills a tray at the canteen, eats it, and finds new menus at the counter', async () => {
  const game = await server.openHome();
  const before = await game.moneyOnServer();
  await haveLunch(game);
  expect(await game.moneyOnServer()).toBe(before + LUNCH_PAYS);
  expect(game.errors).toEqual([]);
});
