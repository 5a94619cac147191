import type { Browser } from 'playwright-core';
import { PHONE } from '../game.ts';
import { type Measurement, slowDown, watchFrames } from './measure.ts';

const SNOW = '/content/particles/snow-1.png,/content/particles/snow-2.png';

/** `particles` as a player has them who has bought a room with some. */
const rest = async (browser: Browser, address: string, particles: string) => {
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
  const { work } = await watchFrames(page);
  await page.close();
  return work;
};

const measurement: Measurement = {
  name: 'Home at rest, main thread per frame',
  async run({ browser, address }) {
    return [
      { what: 'the first room', value: await rest(browser, address, ''), unit: 'ms', most: 4 },
      {
        what: 'a room where it snows',
        value: await rest(browser, address, SNOW),
        unit: 'ms',
        most: 4,
      },
    ];
  },
};

export default measurement;
