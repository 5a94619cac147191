import type { Game } from '../game.ts';
import { handOf, type Place, placeOf } from '../handOf.ts';
import { insist } from '../insist.ts';

/** On the tray at the counter, and what is put there. */
const SCOOPS: [menu: string, place: Place][] = [
  ['Morning Rolls', [0.27, 0.64]],
  ['Octopus Sausages', [0.5, 0.64]],
  ['Rolled Omelette', [0.73, 0.64]],
  ['Morning Rolls', [0.29, 0.72]],
  ['Rolled Omelette', [0.68, 0.72]],
];

const ON_TRAY = /lunch\/([\w-]+-(?:main|side)-\d)/;

/** The same places in the show, and the drink. */
const TABLE: Place[] = [
  [0.76, 0.46],
  [0.23, 0.6],
  [0.5, 0.6],
  [0.77, 0.6],
  [0.25, 0.73],
  [0.74, 0.73],
];
const MOUTH: Place = [0.457, 0.5];

/** Two stages of each food, and three sips of strawberry milk. */
export const LUNCH_PAYS = 2 * (12 + 16 + 14 + 12 + 14) + 3 * 14;

/** Fills a tray at the canteen and eats it. The new menus wait at the counter then. */
export const haveLunch = async (game: Game): Promise<void> => {
  const { page, press, see, pass } = game;
  const drag = handOf(game);
  await press('K-lunch');
  for (const [menu, place] of SCOOPS) {
    const pan = await see(page.getByLabel(menu));
    await pass(1500);
    const from = await placeOf(game, pan);
    await insist(game, ON_TRAY, () => drag(from, place, 500));
  }
  await press(page.getByLabel('Next'));
  await press(page.getByLabel('Strawberry Milk'));

  await see('0 / 100');
  await pass(2000);
  await insist(game, page.getByText('Lunch is finished!'), (turn) =>
    drag(TABLE[turn % TABLE.length] ?? MOUTH, MOUTH, 2500),
  );
  await press('Skip');
  await see('Confirm');
};
