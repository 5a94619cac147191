import type { Browser, Page } from 'playwright-core';
import type { KitchenInfo } from '../../src/api/KitchenInfo';
import { PHONE } from '../game.ts';
import { type Measurement, slowDown, watchFrames } from './measure.ts';

const { width: W, height: H } = PHONE;
const POURED = 3500;

const open = async (browser: Browser, address: string, screen: string, ready: string) => {
  const page = await browser.newPage({ viewport: PHONE });
  // So small that ten of them fit on the stick.
  await page.route('**/kitchen/info*', async (route) => {
    const response = await route.fetch();
    const answer = (await response.json()) as { kitchenInfo: KitchenInfo };
    for (const fruit of answer.kitchenInfo.kitchenFruits) fruit.size = 60;
    await route.fulfill({ response, json: answer });
  });
  await page.goto(`${address}/?dev=${screen}`);
  await page.getByLabel(ready).waitFor();
  await page.waitForTimeout(1500);
  return page;
};

const middleOf = async (page: Page, label: string) => {
  const box = await page.getByLabel(label, { exact: true }).boundingBox();
  if (!box) throw new Error(`${label} isn't on screen`);
  return [box.x + box.width / 2, box.y + box.height / 2] as const;
};

const threadTen = async (page: Page) => {
  const from = await middleOf(page, 'Strawberry');
  for (let i = 0; i < 10; i += 1) {
    await page.mouse.move(...from);
    await page.mouse.down();
    await page.mouse.move(0.6 * W, 0.26 * H, { steps: 16 });
    await page.mouse.move(0.6 * W, 0.45 * H, { steps: 12 });
    await page.mouse.up();
    await page.waitForTimeout(250);
  }
};

const pour = async (page: Page, label: string) => {
  await page.mouse.move(...(await middleOf(page, label)));
  await page.mouse.down();
  await page.waitForTimeout(POURED);
  await page.mouse.up();
};

const stir = async (page: Page) => {
  await page.mouse.move(W / 2, 0.6 * H);
  await page.mouse.down();
  for (let i = 0; i < 40; i += 1) {
    await page.mouse.move(W * (i % 2 ? 0.15 : 0.85), 0.6 * H, { steps: 14 });
  }
  await page.mouse.up();
};

/** What the player does, and the frames shown meanwhile. */
const watchWhile = async (page: Page, play: (page: Page) => Promise<void>) => {
  await slowDown(page);
  const [frames] = await Promise.all([watchFrames(page, 6000), play(page)]);
  return frames;
};

const measurement: Measurement = {
  name: 'Making a skewer of ten fruits',
  async run({ browser, address }) {
    const kitchen = await open(browser, address, 'Kitchen', 'Strawberry');
    const threading = await watchWhile(kitchen, threadTen);
    await kitchen.close();

    const sugar = await open(browser, address, 'Sugar', 'Sugar');
    await pour(sugar, 'Sugar');
    await pour(sugar, 'Kettle');
    await sugar.mouse.click(W / 2, 0.88 * H);
    await sugar.waitForTimeout(4500);
    const stirring = await watchWhile(sugar, stir);
    await sugar.close();

    return [
      { what: 'threading', value: threading.perSecond, unit: 'frames a second', least: 55 },
      { what: 'threading, main thread', value: threading.work, unit: 'ms a frame' },
      { what: 'stirring', value: stirring.perSecond, unit: 'frames a second', least: 55 },
      { what: 'stirring, main thread', value: stirring.work, unit: 'ms a frame' },
    ];
  },
};

export default measurement;
