import type { Game } from '../game.ts';
import { handOf, placeOf } from '../handOf.ts';

const MOUTH = [0.465, 0.674] as const;

/** Takes the train, eats a dish in the bath, and leaves. Returns the server's money after the dish. */
export const bathe = async (game: Game): Promise<number> => {
  const { page, press, see, until } = game;
  const before = await game.moneyOnServer();
  await press('Hot Spring');
  await press('Travel');
  const basket = await see(page.locator('img[src*="/spring/tray"]'));
  await until('the basket to come near', async () => {
    const [left] = await placeOf(game, basket, [0, 0]);
    return left < 0.38;
  });

  // It has a dish on its left, whatever that is: some are eaten in one go, others piece by piece.
  const feed = handOf(game);
  await until('the money for the dish', async () => {
    if ((await game.moneyOnServer()) > before) return true;
    await feed(await placeOf(game, basket, [0.35, 0.3]), MOUTH, 3500);
    return false;
  });
  const earned = await game.moneyOnServer();
  await press(page.getByLabel('Close'));
  await press('Yes');
  await see('Start LIVE');
  return earned;
};
