import type { Page } from 'playwright-core';
import { PHONE } from '../game.ts';
import { type Measurement, slowDown, watchFrames } from './measure.ts';

const SHOW = '/?dev=GlacetteEating';

/** A skewer in the hand that is never quiet, past an open mouth. */
const play = async (page: Page, until: Promise<unknown>) => {
  let isOver = false;
  until.finally(() => {
    isOver = true;
  });
  await page.mouse.move(0.47 * PHONE.width, 0.65 * PHONE.height);
  await page.mouse.down();
  for (let turn = 0; !isOver; turn += 0.15) {
    const x = 0.5 + 0.2 * Math.sin(turn);
    const y = 0.6 - 0.05 * Math.cos(turn);
    await page.mouse.move(x * PHONE.width, y * PHONE.height);
    await page.waitForTimeout(16);
  }
  await page.mouse.up();
};

const measurement: Measurement = {
  name: 'The live show, with chat running and a skewer on the move',
  async run({ browser, address }) {
    const page = await browser.newPage({ viewport: PHONE });
    await page.goto(address + SHOW);
    await page.getByText('10', { exact: true }).first().waitFor();
    await page.waitForTimeout(2000);
    await slowDown(page);
    const watching = watchFrames(page, 6000);
    await play(page, watching);
    const { perSecond, work } = await watching;
    await page.close();
    return [
      { what: 'frames', value: perSecond, unit: 'a second', least: 55 },
      { what: 'main thread per frame', value: work, unit: 'ms' },
    ];
  },
};

export default measurement;
