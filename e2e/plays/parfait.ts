import type { Game } from '../game.ts';
import { handOf, type Place, placeOf, pointAt } from '../handOf.ts';
import { insist } from '../insist.ts';

const GLASS: Place = [0.5, 0.85];
const SQUEEZE: Place = [0.5, 0.3];
const CROWN: Place = [0.5, 0.73];
const MOUTH: Place = [0.45, 0.5];

/** Stacks a parfait, eats it from its crown to the last spoon, and leaves the café. From Home to Home. */
export const visitCafe = async (game: Game): Promise<void> => {
  const { page, press, see, pass } = game;
  const drag = handOf(game);
  const carry = async (name: string, to: Place, inGlass: RegExp) => {
    const bowl = await see(page.getByLabel(name, { exact: true }).first());
    const [x, y] = await placeOf(game, bowl, [0.3, 0.3]);
    const from: Place = [Math.min(0.95, x), y];
    await insist(game, inGlass, async () => {
      await drag(from, to, 300);
      await pass(300);
    });
  };
  await press('Parfait Cafe');
  await see(page.getByLabel('Strawberries').first());
  await pass(1500);
  for (const bowl of ['Strawberries', 'Sponge Cake', 'Caramel Pudding']) {
    await carry(bowl, GLASS, /parfait\/(layer-[\w-]+)/);
  }

  await see(page.getByLabel('Whipped cream'));
  await pass(1200);
  const milk = page.getByLabel('Milk', { exact: true }).first();
  await insist(game, milk, () => drag(SQUEEZE, SQUEEZE, 3800));
  await pass(1500);
  for (let scoop = 0; scoop < 3; scoop++) {
    await press(milk);
    await insist(game, /parfait\/(scoop-[\w-]+)/, async () => {
      await pass(1300);
      await pointAt(game, [0.36, 0.31]);
      await page.mouse.down();
      for (let k = 0; k < 16; k++) {
        await pointAt(game, [0.5 + 0.15 * Math.sin(k), 0.31 + 0.014 * k]);
        await pass(40);
      }
      await page.mouse.up();
      await pass(2500);
    });
  }
  await see(page.getByLabel('Cherries').first());
  await pass(1500);
  await carry('Cherries', [0.59, 0.83], /parfait\/(deco-\w+)/);
  await press(page.getByLabel('Next').first());

  await see('Building a parfait up to the sky!');
  await pass(2500);
  const skip = page.getByText('Skip', { exact: true });
  await insist(game, skip, () => drag(CROWN, MOUTH, 1500));
  await press(skip);
  await see(page.getByLabel('Strawberries').first());
};
