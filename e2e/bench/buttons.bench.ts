/** How long a button of Home takes on a train until the screen behind it is whole. */
import type { Browser } from 'playwright-core';
import { PHONE, takesPress } from '../game.ts';
import { serve } from '../serve.ts';
import type { Measurement, Row } from './measure.ts';
import { findMissing, inLanes, openOnTrain, sleep } from './slowLine.ts';

/** Something to press or to read on the first screen behind each button. */
const BUTTONS: [name: string, button: string, first: string, most?: number][] = [
  // Whoever taps on gets through the show's greeting in six seconds and a half, on any line.
  ['Start LIVE', 'text="Start LIVE"', '[aria-label="Mission"]', 8.5],
  ['Delivery', 'text="Delivery"', '[aria-label="Add"]'],
  ['Store', 'button:has(img[src*="store/home"])', '[aria-label="Corn Dog"]'],
  ['Canteen', 'text="K-lunch"', '[aria-label="Morning Rolls"]'],
  ['Café', 'text="Parfait Cafe"', '[aria-label="Strawberries"]'],
  ['Christmas market', 'button:has(img[src*="christmas/home"])', '[aria-label="Toffee Apple"]'],
  ['Awards', 'button:has(img[src*="awards/home"])', 'img[src*="recapStartButton"]'],
  ['Camp', 'button:has(img[src*="grill/home"])', '[aria-label="Recipes"]'],
  ['Mini mart', 'button:has(img[src*="mart/home"])', 'text="0/5"'],
  ['Fan sign', 'text="Fan Sign"', 'text="Sign to start the game"'],
  ['Moles', 'button:has(img[src*="mole-game/icon"])', '[aria-label="Start"]'],
  ['Dolls', 'button:has(img[src*="doll-sorting/icon"])', '[aria-label="Start"]'],
  ['Bakery', 'button:has(img[src*="bakery/home"])', '[aria-label="Start"]'],
  ['Hot spring', 'text="Hot Spring"', 'text="Travel"'],
  ['Puzzle', 'button:has(img[src*="puzzle/home"])', 'text="Drag the pieces into place!"'],
  ['Photo chase', 'button:has(img[src*="photo/home"])', 'text="Start"'],
  ['Advent calendar', 'button:has(img[src*="advent/icon"])', '[aria-label="1"]'],
  ['Decor', 'text="Decor"', '[aria-label="clothes"]'],
  ['Shop', 'text="Shop"', 'text="(5/5)"'],
  ['Settings', 'button:has(img[src*="/setting."])', 'text="Language"', 3],
];

/** From Home to the press, in ms. After the long one, the code has been fetched ahead. */
const [SOON, LATE] = [1000, 25_000];
/** A screen is whole when nothing was missing for so long, in ms. */
const CALM = 1500;
const LOOK = 100;

/** In seconds. */
const press = async (
  browser: Browser,
  address: string,
  [name, button, first]: (typeof BUTTONS)[number],
  { wait, isFast }: { wait: number; isFast?: boolean },
): Promise<number> => {
  const { page, until } = await openOnTrain(browser, address, { isFast });
  await sleep(wait);
  await page.locator(button).first().click();
  const pressed = Date.now();
  let whole = 0;
  await until(`${name} to be whole`, async () => {
    const now = Date.now();
    const isThere = await page.locator(first).first().isVisible();
    if (!isThere && name === 'Start LIVE') await page.mouse.click(195, 743);
    const isOpen = isThere && (await takesPress(page, PHONE.width / 2, PHONE.height / 2));
    if (!isOpen || (await findMissing(page)).length > 0) whole = 0;
    else whole ||= now;
    await sleep(LOOK);
    return whole > 0 && now - whole > CALM;
  });
  await page.context().close();
  return (whole - pressed) / 1000;
};

const measurement: Measurement = {
  name: 'Buttons of Home on a train, in seconds until the screen is whole',
  async run({ browser }) {
    const { address, remove } = await serve({ SWITCHES: 'allGames' });
    try {
      const rows = await inLanes(BUTTONS, async (button): Promise<Row[]> => {
        const [name, , , most = 6] = button;
        const soon = await press(browser, address, button, { wait: SOON });
        const late = await press(browser, address, button, { wait: LATE });
        const fast = await press(browser, address, button, { wait: SOON, isFast: true });
        return [
          { what: `${name}, 1 s after Home`, value: soon, unit: 's', most },
          { what: '25 s after Home', value: late, unit: 's', most: fast + 2 },
          { what: 'on a fast line', value: fast, unit: 's' },
        ];
      });
      return rows.flat();
    } finally {
      await remove();
    }
  },
};

export default measurement;
