import { spawn } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Browser } from 'playwright-core';
import { PHONE } from '../game.ts';
import { type Measurement, slowDown } from './measure.ts';

const project = join(import.meta.dirname, '..', '..');

/** In seconds, for somebody who has played before, on a phone that has the files. */
const openHome = async (browser: Browser, address: string): Promise<number> => {
  const context = await browser.newContext({ viewport: PHONE });
  const page = await context.newPage();
  const home = page.getByText('Start LIVE', { exact: true }).first();
  await page.goto(address);
  await home.waitFor();
  await page.close();

  const again = await context.newPage();
  await slowDown(again);
  const started = performance.now();
  await again.goto(address);
  await again.getByText('Start LIVE', { exact: true }).first().waitFor();
  const seconds = (performance.now() - started) / 1000;
  await context.close();
  return seconds;
};

const scriptSize = (): number => {
  const folder = join(project, 'dist/web/_expo/static/js/web');
  const sizes = readdirSync(folder).map(
    (file) => gzipSync(readFileSync(join(folder, file))).length,
  );
  return sizes.reduce((sum, size) => sum + size, 0) / 1024;
};

/** `npm start` with nothing changed, until it answers. */
const restart = async (): Promise<number> => {
  const port = '8098';
  const started = performance.now();
  const child = spawn('npm', ['start'], {
    cwd: project,
    env: { ...process.env, PORT: port },
    stdio: 'ignore',
    detached: true,
  });
  const answers = () =>
    fetch(`http://localhost:${port}`).then(
      () => true,
      () => false,
    );
  while (!(await answers())) await new Promise((resolve) => setTimeout(resolve, 20));
  const seconds = (performance.now() - started) / 1000;
  if (child.pid) process.kill(-child.pid);
  return seconds;
};

const measurement: Measurement = {
  name: 'Start',
  run: async ({ browser, address }) => [
    {
      what: 'opening the page to a usable Home',
      value: await openHome(browser, address),
      unit: 's',
      most: 3,
    },
    { what: 'the script, gzipped', value: scriptSize(), unit: 'KB', most: 450 },
    { what: 'npm start with nothing changed', value: await restart(), unit: 's', most: 3 },
  ],
};

export default measurement;
