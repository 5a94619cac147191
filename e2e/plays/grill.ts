import type { Game } from '../game.ts';
import { handOf, type Place, pointAt } from '../handOf.ts';
import { insist } from '../insist.ts';
import { goWithoutAd } from './goWithoutAd.ts';

const MARSHMALLOWS: Place = [0.26, 0.53];
const BREAD: Place = [0.64, 0.53];
const STICKS: Place[] = [
  [0.25, 0.83],
  [0.5, 0.83],
  [0.75, 0.83],
];
const MATCH: Place = [0.5, 0.49];
const STRIKE: Place = [0.5, 0.82];
const PIT: Place = [0.5, 0.45];
const PLATE: Place[] = [
  [0.33, 0.9],
  [0.52, 0.9],
  [0.7, 0.9],
];
const GRATE: Place = [0.5, 0.5];
const TABLE: Place[] = [
  [0.25, 0.76],
  [0.5, 0.76],
  [0.75, 0.76],
];
/** A stick is held higher and higher, until its food is at the mouth. */
const HEIGHTS = [0.64, 0.61, 0.58, 0.55, 0.52, 0.49, 0.46];

/**
 * Fills three sticks, lights the fire, grills them and eats them. Then the larder opens again. Returns
 * what it says about the foods of a level that the show has filled.
 */
export const spendEvening = async (game: Game): Promise<string[]> => {
  const { page, press, see, pass } = game;
  const drag = handOf(game);

  await press('Camp Master');
  await see(page.getByLabel('Recipes'));
  await pass(1500);
  for (const [i, stick] of STICKS.entries()) {
    const food = i === 1 ? BREAD : MARSHMALLOWS;
    await insist(game, /grill\/((?:marshmallow|twist)-1)/, () => drag(food, stick, 200));
  }
  await press(page.getByLabel('Next', { exact: true }));

  await see(page.locator('img[src*="matchbox"]').first());
  await pass(1500);
  await insist(game, page.locator('img[src*="-iron"]').first(), async () => {
    await drag(MATCH);
    await pass(1200);
    await drag(STRIKE, PIT, 600);
  });
  await pass(2500);
  const gauge = page.getByText(/^\d+ \/ \d+$/).first();
  await insist(game, gauge, (turn) => drag(PLATE[turn % PLATE.length] ?? GRATE, GRATE));
  await pass(3000);
  const hold = async (place: Place) => {
    await pointAt(game, place);
    await page.mouse.down();
    await pass(100);
    for (const height of HEIGHTS) {
      await pointAt(game, [0.465, height]);
      await pass(700);
    }
    await page.mouse.up();
    await pass(300);
  };
  const photo = page.locator('img[src*="photo-frame"]').first();
  await insist(game, photo, (turn) => hold(TABLE[turn % TABLE.length] ?? GRATE));
  await goWithoutAd(game, '300');

  await see(page.getByLabel('Recipes'));
  const news: string[] = [];
  const notice = page.getByText(/^You can now roast /).first();
  for (await pass(1500); await notice.isVisible(); await pass(1500)) {
    news.push((await notice.textContent()) ?? '');
    await press('Confirm');
  }
  return news;
};
