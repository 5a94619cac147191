import { type Game, PHONE } from '../game.ts';
import { handOf, type Place } from '../handOf.ts';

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
  const { page, press, see, until, pass } = game;
  const drag = handOf(game);

  await press('Camp Master');
  await see(page.getByLabel('Recipes'));
  await pass(1500);
  for (const stick of STICKS) await drag(stick === STICKS[1] ? BREAD : MARSHMALLOWS, stick, 200);
  await press(page.getByLabel('Next', { exact: true }));

  await see(page.locator('img[src*="matchbox"]').first());
  await pass(1500);
  await drag(MATCH);
  await pass(1200);
  await drag(STRIKE, PIT, 600);

  await see(page.locator('img[src*="-iron"]').first());
  await pass(2500);
  for (const stick of PLATE) await drag(stick, GRATE);

  await see(page.getByText(/^\d+ \/ \d+$/).first());
  await pass(3000);
  const isOver = () => page.locator('img[src*="photo-frame"]').first().isVisible();
  const hold = async ([x, y]: Place) => {
    await page.mouse.move(x * PHONE.width, y * PHONE.height);
    await page.mouse.down();
    await pass(100);
    for (const height of HEIGHTS) {
      await page.mouse.move(0.465 * PHONE.width, height * PHONE.height);
      await pass(700);
    }
    await page.mouse.up();
    await pass(300);
  };
  for (let turn = 0; turn < 12 && !(await isOver()); turn++) await hold(TABLE[turn % 3] ?? GRATE);
  await until('the photo', isOver);
  await pass(2000);
  await press(page.getByText('300', { exact: true }).last());

  await see(page.getByLabel('Recipes'));
  const news: string[] = [];
  const notice = page.getByText(/^You can now roast /).first();
  for (await pass(1500); await notice.isVisible(); await pass(1500)) {
    news.push((await notice.textContent()) ?? '');
    await press('Confirm');
  }
  return news;
};
