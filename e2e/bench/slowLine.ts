/** The game at 1.6 Mbit/s, as on a train, for a new player with an empty cache. */
import type { Browser, Page } from 'playwright-core';
import type { CollabInfo } from '../../src/api/CollabAPI.ts';
import { type Game, PHONE, playOn } from '../game.ts';

const TRAIN = {
  offline: false,
  latency: 150,
  downloadThroughput: 1_600_000 / 8,
  uploadThroughput: 750_000 / 8,
};

export const sleep = (ms: number) => new Promise<void>((done) => setTimeout(done, ms));

/** Signs up, and takes the welcome presents that would lie over Home's buttons. */
const newPlayer = async (address: string, day: number): Promise<string> => {
  let token = '';
  const ask = async <Answer>(path: string, body?: object) => {
    const answer = await fetch(address + path, {
      method: body ? 'POST' : 'GET',
      headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` },
      body: body && JSON.stringify(body),
    });
    return (await answer.json()) as Answer;
  };
  const signUp = { languageId: 3, languageCode: 'en', appVersion: '0.1.0' };
  token = (await ask<{ loginToken: string }>('/user/signUp', signUp)).loginToken;
  for (const id of [1, 2]) await ask('/promoCode/redeem/receive', { id });
  // Each of the first days is over after one show.
  for (let passed = 1; passed < day; passed += 1) {
    const { collabInfo } = await ask<{ collabInfo: CollabInfo }>('/collab/info');
    const fruitIds = collabInfo.guestFruits.map(({ id }) => id);
    await ask('/collab/endEat', { fruitIds, showId: collabInfo.showId });
  }
  return token;
};

/** A new player at Home, in real time. */
export const openOnTrain = async (
  browser: Browser,
  address: string,
  { isFast = false, day = 1 } = {},
): Promise<Game> => {
  const localStorage = [{ name: 'uidToken', value: await newPlayer(address, day) }];
  const context = await browser.newContext({
    viewport: PHONE,
    locale: 'en-US',
    hasTouch: true,
    storageState: { cookies: [], origins: [{ origin: address, localStorage }] },
  });
  context.setDefaultTimeout(0);
  const page = await context.newPage();
  // tsx wraps functions in a helper that the page lacks.
  await page.addInitScript('globalThis.__name = (named) => named');
  await page.addInitScript('performance.setResourceTimingBufferSize(10000)');
  const session = await context.newCDPSession(page);
  await session.send('Network.enable');
  if (!isFast) await session.send('Network.emulateNetworkConditions', TRAIN);
  const game = playOn(page, sleep);
  await page.goto(address);
  await game.see('Start LIVE');
  return game;
};

/** In the page: what should be seen but isn't there, the largest first. A waiting mark counts as one. */
const listMissing = (): string[] => {
  const here = new Set(performance.getEntriesByType('resource').map(({ name }) => name));
  const missing = new Map<string, number>();
  const miss = (name: string, element: Element) => {
    const box = element.getBoundingClientRect();
    let [left, top] = [Math.max(box.left, 0), Math.max(box.top, 0)];
    let [right, bottom] = [Math.min(box.right, innerWidth), Math.min(box.bottom, innerHeight)];
    // What a list has below its edge isn't seen either.
    for (let frame = element.parentElement; frame; frame = frame.parentElement) {
      if (getComputedStyle(frame).overflow === 'visible') continue;
      const edges = frame.getBoundingClientRect();
      [left, top] = [Math.max(left, edges.left), Math.max(top, edges.top)];
      [right, bottom] = [Math.min(right, edges.right), Math.min(bottom, edges.bottom)];
    }
    const [width, height] = [right - left, bottom - top];
    const isSeen = element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
    if (!isSeen || width < 1 || height < 1) return;
    missing.set(name, Math.max(width * height, missing.get(name) ?? 0));
  };
  for (const element of document.querySelectorAll('#root *, body > div *')) {
    if (element instanceof HTMLImageElement) {
      const isThere = !element.src || (element.complete && element.naturalWidth > 0);
      if (!isThere) miss(element.src, element);
      continue;
    }
    if (element.role === 'progressbar') miss('waiting mark', element);
    const { backgroundImage, maskImage } = getComputedStyle(element);
    for (const [, url = ''] of `${backgroundImage} ${maskImage}`.matchAll(/url\("(http[^"#]+)/g)) {
      if (!here.has(url)) miss(url, element);
    }
  }
  const names = [...missing].sort(([, a], [, b]) => b - a).map(([name]) => name);
  return names.map((name) => name.replace(/^.*\/|\.[0-9a-f]{32}|\?.*$/g, ''));
};

export const findMissing = (page: Page): Promise<string[]> => page.evaluate(listMissing);

/** Does them all, some at a time: each page has a line of its own. */
export const inLanes = async <Task, Result>(
  tasks: readonly Task[],
  work: (task: Task) => Promise<Result>,
): Promise<Result[]> => {
  const results: Result[] = [];
  const waiting = [...tasks.entries()];
  const lane = async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      results[next[0]] = await work(next[1]);
    }
  };
  await Promise.all([lane(), lane(), lane(), lane()]);
  return results;
};
