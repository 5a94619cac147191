/**
 * Takes pictures of every screen in every language, and lays those of one screen side by side: what
 * spills, shrinks or stays English is seen at a glance. It needs `npm run dev` at work.
 *
 * `npx tsx e2e/languages.ts [FOLDER] [--port 8080] [--only Shop,Rewards] [--in th,de] [--wide]`
 */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import type { Browser, Page } from 'playwright-core';
import sharp from 'sharp';
import { LANGUAGES } from '../server/core/words.ts';
import { launchChromium } from './chromium.ts';
import { PHONE, WIDE } from './game.ts';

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

/** Until everything has arrived and come to rest. */
const REST = 3000;
/** Games at once: each needs about one core. */
const GAMES = 4;
const COLUMNS = 6;
const SHOWN = 0.72;

const rest = async (page: Page) => {
  await page.waitForLoadState('networkidle');
  await page.waitForTimeout(REST);
};

/** Takes the welcome presents, so that nothing lies over Home. */
const settle = async (page: Page) => {
  const token = await page.evaluate(() => localStorage.getItem('uidToken'));
  const headers = { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' };
  const path = `${address}/promoCode/redeem`;
  const { userRedeemList } = await fetch(path, { headers }).then((answer) => answer.json());
  for (const { id } of userRedeemList) {
    const body = JSON.stringify({ id });
    await fetch(`${path}/receive`, { method: 'POST', headers, body });
  }
};

/** The tab on the left edge, which opens the list of all screens. */
const TAB = 'All screens';

const openList = async (page: Page) => {
  const tab = page.getByLabel(TAB);
  // The back key closes what lies over it.
  for (let presses = 0; presses < 3 && !(await tab.isVisible()); presses++) {
    await page.keyboard.press('Escape');
    await page.waitForTimeout(300);
  }
  if (!(await tab.isVisible())) {
    await page.goto(address);
    await rest(page);
  }
  await tab.dispatchEvent('click');
  await page.getByText('Close', { exact: true }).waitFor();
};

const wanted = values.only?.split(',');
const pictures = new Map<string, Buffer[]>();

const keep = async (page: Page, name: string, place: number) => {
  const ofAll = pictures.get(name) ?? [];
  pictures.set(name, ofAll);
  ofAll[place] = await page.screenshot();
};

const takeAll = async (browser: Browser, code: string, place: number) => {
  const locale = DEVICES[code] ?? code;
  const context = await browser.newContext({ viewport: size, locale, hasTouch: !values.wide });
  const page = await context.newPage();
  page.on('pageerror', (error) => console.error(code, error.message));
  await page.goto(address);
  await page.waitForFunction(() => localStorage.getItem('uidToken'));
  await settle(page);
  await page.reload();
  await rest(page);

  const open = async (name: string) => {
    await openList(page);
    // Other buttons with the same words lie below the list.
    await page.getByRole('button', { name, exact: true }).last().click();
  };
  await openList(page);
  const all = await page.getByRole('button').allTextContents();
  const names = all.slice(all.indexOf('OverHome'), all.lastIndexOf('Close'));
  await page.getByText('Close', { exact: true }).click();

  for (const name of names.filter((name) => !wanted || wanted.includes(name))) {
    await open(name);
    await rest(page);
    // Some pages have a button for each piece.
    const pieces = page.getByTestId('pieces').getByRole('button');
    const buttons = await pieces.allTextContents();
    if (buttons.length === 0) await keep(page, name, place);
    for (const piece of buttons) {
      if (!(await pieces.first().isVisible())) await open(name);
      await pieces.getByText(piece, { exact: true }).click();
      await rest(page);
      await keep(page, piece, place);
      await openList(page);
      await page.getByText('Close', { exact: true }).click();
    }
  }
  await context.close();
  console.log(code);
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
mkdirSync(folder, { recursive: true });
for (const [name, all] of pictures) await joinAll(name, all);
console.log(`${pictures.size} screens in ${folder}`);
