import type { Browser, Page } from 'playwright-core';
import { PHONE } from '../game.ts';
import { type Frames, type Measurement, middle, slowDown, watchRest } from './measure.ts';

const SNOW = '/content/particles/snow-1.webp,/content/particles/snow-2.webp';
const ROUNDS = 7;

/** `particles` as a player has them who has bought a room with some. */
const openHome = async (browser: Browser, address: string, particles: string) => {
  const page = await browser.newPage({ viewport: PHONE });
  await page.route('**/user/userInfo*', async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    json.userInfo.userBackground.background.effectImages = particles;
    await route.fulfill({ response, json });
  });
  // The presents of a new player would lie over the room.
  await page.route('**/promoCode/redeem', (route) => route.fulfill({ json: [] }));
  await page.goto(address);
  await page.getByText('Start LIVE').waitFor();
  await page.waitForTimeout(2000);
  await slowDown(page);
  return page;
};

const measurement: Measurement = {
  name: 'Home at rest, main thread per frame',
  async run({ browser, address }) {
    const clear = await openHome(browser, address, '');
    const snowy = await openHome(browser, address, SNOW);
    const rest = async (page: Page, frames: Frames[]) => {
      await page.bringToFront();
      frames.push(await watchRest(page, 1500));
    };
    // By turns, so that whatever else the machine does hits both.
    const frames: { clear: Frames[]; snowy: Frames[] } = { clear: [], snowy: [] };
    for (let round = 0; round < ROUNDS; round += 1) {
      await rest(clear, frames.clear);
      await rest(snowy, frames.snowy);
    }
    await clear.close();
    await snowy.close();

    const usual = middle(frames.clear, 'work');
    const added = middle(frames.snowy, 'work') - usual;
    return [
      { what: 'the first room', value: usual, unit: 'ms', most: 4 },
      { what: 'what falling snow adds', value: added, unit: 'ms', most: 0.3 },
    ];
  },
};

export default measurement;
