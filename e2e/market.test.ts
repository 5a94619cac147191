import { expect, test } from 'vitest';
import { visitMarket } from './plays/market.ts';
import { setUp } from './setUp.ts';

const server = setUp({ SWITCHES: 'christmasMarket' });

test('a player fills the sleigh, wraps a present, and eats it before the camera', async () => {
  const game = await server.openHome();
  const before = await game.moneyOnServer();
  await visitMarket(game);
  expect(await game.moneyOnServer()).toBe(before + 60);
  expect(game.errors).toEqual([]);
});
