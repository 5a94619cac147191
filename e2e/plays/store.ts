import type { Locator } from 'playwright-core';
import type { Game } from '../game.ts';
import { handOf, type Place } from '../handOf.ts';
import { insist } from '../insist.ts';

const TRIANGLE = 'Salmon Rice Triangle';

const TILL: Place = [0.5, 0.68];
const CARD: Place = [0.5, 0.83];
const READER: Place = [0.5, 0.66];
const MOUTH: Place = [0.46, 0.615];
/** Where packages wait at the till, and foods on the table. */
const COUNTER: Place[] = [0.72, 0.61, 0.5, 0.39, 0.28].map((x) => [x, 0.75]);
const TABLE: Place[] = [
  [0.175, 0.65],
  [0.5, 0.63],
  [0.825, 0.65],
  [0.305, 0.8],
  [0.695, 0.8],
];

/** Shops, pays, and eats everything before the camera. From Home to Home. */
export const goShopping = async (game: Game): Promise<void> => {
  const { page, press, see, pass } = game;
  await press('Mini-Mart');
  await see(page.getByLabel('Corn Dog'));
  // The doors slide open.
  await pass(1000);
  const drag = handOf(game);

  for (const name of [TRIANGLE, 'Layered Sandwich', 'Corn Dog', TRIANGLE]) {
    await press(page.getByLabel(name));
    await pass(1000);
  }
  // Four foods make no basket.
  await press(page.getByLabel('Next'));
  await press('Confirm');
  await press(page.getByLabel(TRIANGLE));
  await pass(1000);
  await press(page.getByLabel('Next'));

  /** One place after the other, as often as it takes. */
  const dragFrom = (places: Place[], target: Place, ms: number, goal: Locator) =>
    insist(game, goal, (turn) => drag(places[turn % places.length] ?? target, target, ms));
  await see('Scan the barcode');
  await dragFrom(COUNTER, TILL, 400, page.getByText('Total').nth(1));
  await pass(1000);
  await dragFrom([CARD], READER, 100, page.getByText('Mini-Mart BEST Combos Reveal LIVE'));
  await pass(2500);
  for (const place of TABLE) await drag(place);
  await pass(1000);
  await dragFrom(TABLE, MOUTH, 5000, page.getByText('Skip'));
  await press('Skip');
  await see('Start LIVE');
};
