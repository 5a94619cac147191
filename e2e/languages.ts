/**
 * Takes pictures of every screen in every language, and lays those of one screen side by side: what
 * spills, shrinks or stays English is seen at a glance. It needs `npm run dev` at work.
 *
 * `npx tsx e2e/languages.ts [FOLDER] [--port 8080] [--only Shop,Rewards] [--in th,de] [--wide]`
 */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import type { Browser, Locator, Page } from 'playwright-core';
import sharp from 'sharp';
import { LANGUAGES } from '../server/core/words.ts';
import { launchChromium } from './chromium.ts';
import { type Game, openGame, PHONE, WIDE } from './game.ts';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    port: { type: 'string', default: process.env.PORT ?? '8080' },
    only: { type: 'string' },
    in: { type: 'string' },
    wide: { type: 'boolean', default: false },
  },
});

const [folder = 'languages'] = positionals;
const address = `http://localhost:${values.port}`;
const codes = values.in?.split(',') ?? LANGUAGES;
const size = values.wide ? WIDE : PHONE;

/** What a device of that country says. */
const DEVICES: Record<string, string> = { tw: 'zh-TW', cn: 'zh-CN', en: 'en-US', pt: 'pt-BR' };

/** In the game's own time: so long things move. */
const REST = 3000;
/** In real time: so long the server takes at most. */
const LINE = 1500;
/** Games at once. */
const GAMES = 4;
const COLUMNS = 6;
const SHOWN = 0.72;

/** Until everything has arrived and come to rest. */
const rest = async ({ page }: Game) => {
  await page.clock.runFor(REST / 3);
  await page.waitForTimeout(LINE);
  // At one go: nobody looks at the frames between.
  await page.clock.runFor(REST);
};

/** Takes the welcome presents, so that nothing lies over Home. */
const settle = async ({ ask }: Game) => {
  const { userRedeemList } = await ask<{ userRedeemList: { id: number }[] }>('/promoCode/redeem');
  for (const { id } of userRedeemList) await ask('/promoCode/redeem/receive', { id });
};

/** The tab on the left edge, which opens the list of all screens. */
const TAB = 'All screens';

/** Buttons of the game lie over or under those of the list. */
const click = (what: Locator) => what.dispatchEvent('click');

const openList = async (game: Game) => {
  const { page, pass, see } = game;
  const tab = page.getByLabel(TAB);
  // The back key closes what lies over it.
  for (let presses = 0; presses < 3 && !(await tab.isVisible()); presses++) {
    await page.keyboard.press('Escape');
    await pass(300);
  }
  if (!(await tab.isVisible())) {
    await page.goto(address);
    await rest(game);
  }
  await click(tab);
  await see('Close');
};

/** One picture with those of all languages. */
const joinAll = async (name: string, all: Buffer[]) => {
  const width = Math.round(size.width * SHOWN);
  const height = Math.round(size.height * SHOWN);
  const small = await Promise.all(all.map((picture) => sharp(picture).resize(width).toBuffer()));
  const rows = Math.ceil(all.length / COLUMNS);
  const columns = Math.min(all.length, COLUMNS);
  await sharp({
    create: { width: columns * width, height: rows * height, channels: 3, background: 'black' },
  })
    .composite(
      small.map((input, i) => ({
        input,
        left: (i % COLUMNS) * width,
        top: Math.floor(i / COLUMNS) * height,
      })),
    )
    .png({ palette: true })
    .toFile(join(folder, `${name}.png`));
};

const wanted = values.only?.split(',');
const pictures = new Map<string, Buffer[]>();

const keep = async (page: Page, name: string, place: number) => {
  const ofAll = pictures.get(name) ?? [];
  pictures.set(name, ofAll);
  ofAll[place] = await page.screenshot();
  if (Object.keys(ofAll).length === codes.length) await joinAll(name, ofAll);
};

const takeAll = async (browser: Browser, code: string, place: number) => {
  const language = DEVICES[code] ?? code;
  const game = await openGame(browser, address, { viewport: size, language, touch: !values.wide });
  const { page, until } = game;
  await until('a player', () => page.evaluate(() => 'uidToken' in localStorage));
  await settle(game);
  await page.reload();
  await rest(game);

  const close = page.getByText('Close', { exact: true });
  const open = async (name: string) => {
    await openList(game);
    // Other buttons with the same words lie below the list.
    await click(page.getByRole('button', { name, exact: true }).last());
  };
  await openList(game);
  const all = await page.getByRole('button').allTextContents();
  const names = all.slice(all.indexOf('OverHome'), all.lastIndexOf('Close'));
  await click(close);

  for (const name of names.filter((name) => !wanted || wanted.includes(name))) {
    await open(name);
    await rest(game);
    // Some pages have a button for each piece.
    const pieces = page.getByTestId('pieces').getByRole('button');
    const buttons = await pieces.allTextContents();
    if (buttons.length === 0) await keep(page, name, place);
    for (const piece of buttons) {
      if (!(await pieces.first().isVisible())) await open(name);
      await click(pieces.getByText(piece, { exact: true }));
      await rest(game);
      await keep(page, piece, place);
      await openList(game);
      await click(close);
    }
  }
  for (const error of game.errors) console.error(code, error);
  await page.context().close();
  console.log(code);
};

mkdirSync(folder, { recursive: true });
const browser = await launchChromium();
const waiting = codes.map((code, place) => ({ code, place }));
await Promise.all(
  Array.from({ length: GAMES }, async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      await takeAll(browser, next.code, next.place);
    }
  }),
);
await browser.close();
console.log(`${pictures.size} screens in ${folder}`);
