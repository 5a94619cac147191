import type { Browser, Page } from 'playwright-core';
import { PHONE } from '../game.ts';
import { openByHand, picturesOn } from './byHand.ts';
import { type Frames, type Measurement, middle, slowDown, watchFrames } from './measure.ts';
import { SCENES, type Scene } from './scenes.ts';

const ROUNDS = 3;

const openScene = async (
  browser: Browser,
  address: string,
  { screen, ready, wait = 2000, carries = [] }: Scene,
) => {
  const page = await browser.newPage({ viewport: PHONE });
  await page.goto(`${address}/?dev=${screen}`);
  await page.getByText(ready).or(page.getByLabel(ready)).first().waitFor();
  // The first touch opens the speakers, which happens once.
  await page.mouse.click(1, 1);
  await page.waitForTimeout(wait);
  for (const way of carries) {
    const [from, to] = way.map(([x, y]) => [x * PHONE.width, y * PHONE.height] as const);
    if (!from || !to) continue;
    await page.mouse.move(...from);
    await page.mouse.down();
    await page.mouse.move(...to, { steps: 5 });
    await page.mouse.up();
  }
  await slowDown(page);
  return page;
};

/** Watches a page while a finger moves over it. */
const play = async (page: Page, { finger, opens }: Scene): Promise<Frames> => {
  await page.bringToFront();
  const door = page.getByLabel(opens ?? '').first();
  if (opens && (await door.isVisible())) {
    await door.click();
    await page.waitForTimeout(2000);
  }
  let isOver = false;
  const watching = watchFrames(page, 3000).finally(() => {
    isOver = true;
  });
  const started = performance.now();
  const moveTo = async ([x, y]: [number, number]) =>
    page.mouse.move(x * PHONE.width, y * PHONE.height);
  await moveTo(finger(0));
  await page.mouse.down();
  while (!isOver) {
    await moveTo(finger(performance.now() - started));
    await page.waitForTimeout(16);
  }
  await page.mouse.up();
  return watching;
};

const compare = async (browser: Browser, address: string, scene: Scene) => {
  const game = await openScene(browser, address, scene);
  const count = await picturesOn(game);
  const hand = await openByHand(browser, address, count);
  const frames: { game: Frames[]; hand: Frames[] } = { game: [], hand: [] };
  for (let round = 0; round < ROUNDS; round += 1) {
    frames.game.push(await play(game, scene));
    frames.hand.push(await play(hand, scene));
  }
  await game.close();
  await hand.close();

  const work = middle(frames.game, 'work');
  const bare = middle(frames.hand, 'work');
  return [
    { what: `${scene.name}, main thread per frame`, value: work, unit: 'ms' },
    { what: `${count} pictures moved by hand`, value: bare, unit: 'ms' },
    { what: 'the game against the hand', value: work / bare, unit: 'times' },
    { what: 'frames', value: middle(frames.game, 'perSecond'), unit: 'a second', least: 55 },
    { what: 'frames by hand', value: middle(frames.hand, 'perSecond'), unit: 'a second' },
  ];
};

const measurement: Measurement = {
  name: 'Games in play',
  async run({ browser, address }) {
    const rows = [];
    for (const scene of SCENES) rows.push(...(await compare(browser, address, scene)));
    return rows;
  },
};

export default measurement;
