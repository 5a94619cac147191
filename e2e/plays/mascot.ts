import type { Game } from '../game.ts';
import { handOf, type Place } from '../handOf.ts';
import { insist } from '../insist.ts';
import { goWithoutAd } from './goWithoutAd.ts';

/** A finger that comes from the edge of the screen means the browser's way back. */
const goBackByMistake = async ({ page, pass, press, see }: Game): Promise<void> => {
  await page.evaluate(() => history.back());
  await see(page.getByText(/^If you quit/));
  await pass(10_000);
  await press('No');
};

/** Takes the eight photos, and returns what the good ones are worth. */
const catchMascot = async (game: Game): Promise<number> => {
  const { page, pass, press, see } = game;
  for (let photo = 1; photo <= 8; photo++) {
    // He is in the frame now, or he isn't.
    await pass(600);
    // Long enough for the shutter to fall by itself, if the round went on meanwhile.
    if (photo === 3) await goBackByMistake(game);
    await press(page.getByLabel('Shutter'));
    await pass(1200);
  }
  await see('Try Again');
  const good = await page.locator('img[src*="catchSuccess"]').count();
  if (good === 0) return 0;
  return good === 8 ? 600 : 50 + 50 * good;
};

/** From Home to Home. Returns what the photos have brought. */
export const takePhotos = async (game: Game): Promise<number> => {
  const { page, see, press } = game;
  await press(page.getByText("Pobbi's\nPhoto Fun"));
  await press('Start');
  await see(page.getByLabel('Shutter'));
  await game.pass(2200);
  const bonus = await catchMascot(game);
  await press('Try Again');
  await see('Start');
  await press(page.getByLabel('Close'));
  await see('Start LIVE');
  return bonus;
};

/** From the body to the hat, as well as anybody can who doesn't see what lies there. */
export const PIECES: Place[] = [
  [0.5, 0.55],
  [0.5, 0.5],
  [0.35, 0.42],
  [0.65, 0.42],
  [0.25, 0.44],
  [0.75, 0.44],
  [0.5, 0.43],
  [0.4, 0.58],
  [0.6, 0.58],
  [0.3, 0.56],
  [0.7, 0.56],
  [0.5, 0.31],
];

/** Where the first piece waits. */
export const BODY: Place = [0.5, 0.7];

export const CAKE: Place = [0.5, 0.65];
export const TO_MOUTH: Place = [0.5, 0.55];

/** Puts the mascot together and feeds him, from Home to Home. Returns the reward. */
export const layPuzzle = async (game: Game): Promise<number> => {
  const { page, see, press } = game;
  await press('Pobbi Puzzle');
  await see('Drag the pieces into place!');
  // A screen that still comes in takes no drag.
  await game.pass(1000);
  const hand = handOf(game);
  await insist(game, page.getByText('Mukbang', { exact: true }), (turn) => {
    const place = PIECES[turn % PIECES.length] ?? BODY;
    return hand(place === PIECES[0] ? BODY : place, place);
  });
  await goBackByMistake(game);
  await press('Mukbang');
  // The first touch only blows out the candles.
  await press(page.getByLabel('Cake'));
  await game.pass(1000);
  await hand(CAKE, TO_MOUTH, 2400);
  await goBackByMistake(game);
  const pay = page.getByText('200', { exact: true }).last();
  await insist(game, pay, () => hand(CAKE, TO_MOUTH, 2400));
  await goWithoutAd(game, '200');
  const won = await see(page.getByText(/^Received .* Money/));
  const reward = Number((await won.textContent())?.match(/\d+/)?.[0]);
  await see('Drag the pieces into place!');
  await press(page.getByLabel('Close'));
  await see('Start LIVE');
  return reward;
};
