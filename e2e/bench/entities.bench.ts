import { join } from 'node:path';
import { build } from 'esbuild';
import type { Page } from 'playwright-core';
import { PHONE } from '../game.ts';
import { type Frames, type Measurement, middle, slowDown, watchFrames } from './measure.ts';

type Mover = 'engine' | 'hand';
type Movers = { moveBy: Record<Mover, () => () => void>; stop?: () => void };

const ROUNDS = 9;

/** Only the engine, as players get it: nothing else of the game runs beside it. */
const bundlePage = async () => {
  const { outputFiles } = await build({
    entryPoints: [join(import.meta.dirname, 'entities.page.tsx')],
    bundle: true,
    minify: true,
    write: false,
    jsx: 'automatic',
    alias: { 'react-native': 'react-native-web' },
    resolveExtensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.js'],
    define: { 'process.env.NODE_ENV': '"production"', __DEV__: 'false' },
  });
  return `<!doctype html><body style="margin:0"><script>${outputFiles[0]?.text}</script></body>`;
};

const watch = async (page: Page, mover: Mover) => {
  await page.evaluate((by) => {
    const game = globalThis as unknown as Movers;
    game.stop?.();
    game.stop = game.moveBy[by]();
  }, mover);
  await page.waitForTimeout(500);
  return watchFrames(page, 2000);
};

const measurement: Measurement = {
  name: '300 entities, moved by the engine',
  async run({ browser, address }) {
    const page = await browser.newPage({ viewport: PHONE });
    const body = await bundlePage();
    await page.route('**/entities', (route) => route.fulfill({ contentType: 'text/html', body }));
    await page.goto(`${address}/entities`);
    await page.waitForFunction(() => 'moveBy' in globalThis);
    await slowDown(page);

    const engine: Frames[] = [];
    const hand: Frames[] = [];
    for (let round = 0; round < ROUNDS; round += 1) {
      engine.push(await watch(page, 'engine'));
      hand.push(await watch(page, 'hand'));
    }
    await page.close();

    const [work, bare] = [middle(engine, 'work'), middle(hand, 'work')];
    return [
      { what: 'main thread per frame', value: work, unit: 'ms' },
      { what: 'the same transforms written by hand', value: bare, unit: 'ms' },
      { what: 'engine against hand', value: work / bare, unit: 'times', most: 1.1 },
      { what: 'frames', value: middle(engine, 'perSecond'), unit: 'a second', least: 55 },
    ];
  },
};

export default measurement;
