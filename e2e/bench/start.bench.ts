import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { get } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser } from 'playwright-core';
import { PHONE } from '../game.ts';
import { serve } from '../serve.ts';
import { type Measurement, type Row, slowDown } from './measure.ts';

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

/** In KB over the line: every script that the page itself names. */
const scriptSize = async (address: string): Promise<number> => {
  const page = await (await fetch(address)).text();
  const sizes = [...page.matchAll(/<script src="([^"]+)"/g)].map(
    ([, path = '']) =>
      new Promise<number>((resolve) => {
        const headers = { 'accept-encoding': 'br, gzip' };
        get(address + path, { headers }, (answer) => {
          let size = 0;
          answer.on('data', (chunk: Buffer) => {
            size += chunk.length;
          });
          answer.on('end', () => resolve(size));
        });
      }),
  );
  return (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0) / 1024;
};

/** 1.6 Mbit/s with 40 ms to the server, as on the edge of a mobile network. */
const SLOW_LINE = {
  offline: false,
  latency: 40,
  downloadThroughput: 200_000,
  uploadThroughput: 100_000,
};

/** In seconds, for somebody who has never played, until the room and the first present can be seen whole. */
const visitFirst = async (browser: Browser, address: string): Promise<number> => {
  const context = await browser.newContext({ viewport: PHONE });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Network.enable');
  await session.send('Network.emulateNetworkConditions', SLOW_LINE);
  await slowDown(page);
  const started = performance.now();
  await page.goto(address, { waitUntil: 'commit' });
  await page.getByText('Get', { exact: true }).waitFor();
  // Words are there before their pictures.
  await page.waitForFunction(() =>
    [...document.images].every(
      (image) => image.checkVisibility({ opacityProperty: true }) === false || image.complete,
    ),
  );
  const seconds = (performance.now() - started) / 1000;
  await context.close();
  return seconds;
};

/** `npm start` with nothing changed, until it answers. */
const restart = async (): Promise<number> => {
  const port = '8098';
  const players = mkdtempSync(join(tmpdir(), 'players-'));
  const started = performance.now();
  const child = spawn('npm', ['start'], {
    cwd: project,
    env: { ...process.env, PORT: port, DATA_DIR: players },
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
  rmSync(players, { recursive: true, force: true });
  return seconds;
};

/** Without the development tools. */
const asPlayersGetIt = async (browser: Browser): Promise<Row[]> => {
  const { address, remove } = await serve({ BUILD: 'web' });
  try {
    return [
      {
        what: 'the start script, over the line',
        value: await scriptSize(address),
        unit: 'KB',
        most: 230,
      },
      {
        what: 'first visit at 1.6 Mbit/s, to the first present',
        value: await visitFirst(browser, address),
        unit: 's',
        most: 6,
      },
    ];
  } finally {
    await remove();
  }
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
    ...(await asPlayersGetIt(browser)),
    { what: 'npm start with nothing changed', value: await restart(), unit: 's', most: 3 },
  ],
};

export default measurement;
