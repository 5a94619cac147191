import type { Game } from '../game.ts';
import { handOf } from '../handOf.ts';

const MOUTH = [0.465, 0.674] as const;

/** Takes the train, eats a dish in the bath, and leaves. Returns the server's money after the dish. */
export const bathe = async (game: Game): Promise<number> => {
  const { page, press, see, until } = game;
  const before = await game.moneyOnServer();
  await press('Hot Spring');
  await press('Travel');
  const basket = await see(page.locator('img[src*="/spring/tray"]'));
  const boxOf = async () => (await basket.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  await until('the basket to come near', async () => (await boxOf()).x < 150);

  // It has a dish on its left, whatever that is: some are eaten in one go, others piece by piece.
  const feed = handOf(game);
  const { width, height } = page.viewportSize() ?? { width: 1, height: 1 };
  await until('the money for the dish', async () => {
    if ((await game.moneyOnServer()) > before) return true;
    const { x, y, ...size } = await boxOf();
    await feed([(x + 0.35 * size.width) / width, (y + 0.3 * size.height) / height], MOUTH, 3500);
    return false;
  });
  const earned = await game.moneyOnServer();
  await press(page.getByLabel('Close'));
  await press('Yes');
  await see('Start LIVE');
  return earned;
};
