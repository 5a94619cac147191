import { expect, test } from 'vitest';
import { goShopping } from './plays/store.ts';
import { setUp } from './setUp.ts';

const server = setUp();

test('a player shops, pays, eats everything before the camera and comes Home with the gain', async () => {
  const game = await server.openHome();
  const before = await game.moneyOnServer();
  await goShopping(game);
  expect(await game.moneyOnServer()).toBe(before + 150);
  expect(game.errors).toEqual([]);
});
