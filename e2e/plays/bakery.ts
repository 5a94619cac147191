/*
 * Plays a shift at the bakery through the page. Each round reads from the page which food is
 * wanted, looks for the tray with the same name and taps it, until a box with the pay shows up.
 * Then a box is opened, its result is confirmed, and the job is closed.
 */
import type { Game, Place } from '../game.ts';
import { insist } from '../insist.ts';

/** The name of the food below the arrow, which is shown as a shadow. */
const wanted = ({ page }: Game): Promise<string | undefined> =>
  page.evaluate(() => {
    // Defined in here because `evaluate` runs the function in the browser, where nothing from this
    // module exists.
    const middle = (element: Element) => {
      const { x, width } = element.getBoundingClientRect();
      return x + width / 2;
    };
    const arrow = document.querySelector('img[src*="/bakery/arrow"]');
    if (!arrow) return;
    const shadows = [...document.querySelectorAll('div[style*="/bakery/icon-"]')];
    // The two belong together if their middles are less than 10 pixels apart sideways.
    const shadow = shadows.find((one) => Math.abs(middle(one) - middle(arrow)) < 10);
    return shadow?.getAttribute('style')?.match(/icon-(\w+)\./)?.[1];
  });

/** Serves what is asked for until pay day, and opens a box. From Home to Home. */
export const workAtBakery = async (game: Game): Promise<void> => {
  const { page, press, see, until, pass } = game;
  const tap = (place: Place) => {
    const { x, y } = game.inWindow(place);
    return page.touchscreen.tap(x, y);
  };
  await press('Part-time');
  await press(page.getByLabel('Start', { exact: true }));
  const boxes = page.locator('img[src*="/bakery/pay-berry"]');
  await until('pay day', async () => {
    if (await boxes.first().isVisible()) return true;
    const food = await wanted(game);
    const tray = (await game.look(/bakery\/food-(\w+)/)).find(({ name }) => name === food);
    if (tray) await page.touchscreen.tap(tray.x, tray.y);
    else if (await page.getByLabel('OK').isVisible()) await press(page.getByLabel('OK'));
    else await tap([0.5, 0.47]);
    await pass(200);
    return false;
  });
  await insist(game, page.getByLabel('OK'), async () => {
    await pass(1500);
    await tap([0.5, 0.88]);
  });
  await press(page.getByLabel('OK'));
  await see(page.getByLabel('Start', { exact: true }));
  await press(page.getByLabel('Close').last());
  await see('Start LIVE');
};
