/**
 * Takes a picture of the running game:
 * `npx tsx e2e/shot.ts '/?dev=Kitchen' kitchen.png [--port 8080] [--wide] [--wait 2000] [--language ko]`
 * `--press "Start Live"` presses a text first, `--at 195,700` a place; both may come several times.
 * `--new` begins as a new player; else the player of the last picture goes on.
 */
import { existsSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { launchChromium } from './chromium.ts';
import { PHONE, WIDE } from './game.ts';

const { values, positionals, tokens } = parseArgs({
  allowPositionals: true,
  tokens: true,
  options: {
    port: { type: 'string', default: process.env.PORT ?? '8080' },
    wide: { type: 'boolean', default: false },
    wait: { type: 'string', default: '2000' },
    language: { type: 'string', default: 'en-US' },
    press: { type: 'string', multiple: true },
    at: { type: 'string', multiple: true },
    new: { type: 'boolean', default: false },
  },
});

const [path = '/', file = 'shot.png'] = positionals;
const wait = Number(values.wait);
const player = join(tmpdir(), `shot-player-${values.port}.json`);
if (values.new) rmSync(player, { force: true });

const browser = await launchChromium();
const context = await browser.newContext({
  viewport: values.wide ? WIDE : PHONE,
  locale: values.language,
  hasTouch: !values.wide,
  storageState: existsSync(player) ? player : undefined,
});
const page = await context.newPage();
page.on('pageerror', (error) => console.error('page error:', error.message));
page.on('console', (line) => {
  if (line.type() === 'error' || line.type() === 'warning') console.error(line.text());
});
await page.goto(`http://localhost:${values.port}${path}`);
await page.waitForTimeout(wait);

for (const token of tokens) {
  if (token.kind !== 'option' || !token.value) continue;
  if (token.name === 'press') await page.getByText(token.value, { exact: true }).first().click();
  else if (token.name === 'at') {
    const [x = 0, y = 0] = token.value.split(',').map(Number);
    await page.mouse.click(x, y);
  } else continue;
  await page.waitForTimeout(wait);
}

await page.screenshot({ path: file });
await context.storageState({ path: player });
await browser.close();
