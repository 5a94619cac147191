import { expect, test } from 'vitest';
import { bathe } from './plays/hotSpring.ts';
import { setUp } from './setUp.ts';

const server = setUp({ SWITCHES: 'allGames' });

test('a player takes the train, eats in the bath, and has the money at Home', async () => {
  const game = await server.openHome();
  const before = await game.moneyOnServer();
  const earned = await bathe(game);
  expect(earned).toBeGreaterThan(before);
  await game.until('the money at Home', () =>
    game.page.getByText(earned.toLocaleString('en'), { exact: true }).first().isVisible(),
  );
  expect(game.errors).toEqual([]);
});
