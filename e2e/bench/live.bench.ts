import type { Page } from 'playwright-core';
import { openGame, PHONE } from '../game.ts';
import { CHAT_INVITATION, eatSkewers, takeResult } from '../skewerLoop.ts';
import { type Measurement, slowDown, watchFrames } from './measure.ts';

const SHOW = '/?dev=GlacetteEating';
const WARM_UP = 3;
const SHOWS = 10;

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

/** To a single fruit: all else of a show stays as long as it is. */
const shortenSkewers = (page: Page) =>
  page.route('**/kitchen/info*', async (route) => {
    const answer = await route.fetch();
    const { kitchenInfo } = await answer.json();
    const kitchenFruits = kitchenInfo.kitchenFruits.slice(0, 2);
    await route.fulfill({ json: { kitchenInfo: { ...kitchenInfo, kitchenFruits } } });
  });

/** In MB, after everything that can go has gone. */
const memory = async (page: Page) => {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return usedSize / 1e6;
};

const measurement: Measurement = {
  name: 'The live show',
  async run({ browser, address }) {
    const page = await browser.newPage({ viewport: PHONE });
    await page.goto(address + SHOW);
    await page.getByText(CHAT_INVITATION).waitFor();
    await page.waitForTimeout(2000);
    await slowDown(page);
    const watching = watchFrames(page, 6000);
    await play(page, watching);
    const { perSecond, work } = await watching;
    await page.close();

    // The first shows bring pictures, sounds and compiled script, which stay.
    const game = await openGame(browser, address);
    await game.see('Start LIVE');
    await shortenSkewers(game.page);
    const held: number[] = [];
    for (let show = -WARM_UP; show <= SHOWS; show += 1) {
      await game.press(game.page.getByLabel('All screens'));
      await game.press('GlacetteEating');
      await game.see(CHAT_INVITATION);
      await game.pass(1000);
      await eatSkewers(game, 1);
      await takeResult(game);
      if (show >= 0) held.push(await memory(game.page));
    }
    const [first = 0, last = 0] = [held[0], held.at(-1)];
    return [
      {
        what: 'frames, with chat and a skewer on the move',
        value: perSecond,
        unit: 'a second',
        least: 55,
      },
      { what: 'main thread per frame', value: work, unit: 'ms' },
      { what: `memory after ${SHOWS} more shows`, value: last / first, unit: 'times', most: 1.1 },
    ];
  },
};

export default measurement;
