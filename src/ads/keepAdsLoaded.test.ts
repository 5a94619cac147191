import { afterEach, beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { Ads } from '../platform/ads';
import { keepAdsLoaded } from './keepAdsLoaded';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

const pass = (seconds: number) => vi.advanceTimersByTimeAsync(1000 * seconds);

it('asks for the next ad at once, and ever later while there is none', async () => {
  let last = Date.now();
  let waits: number[] = [];
  const load = Ads.load;
  vi.spyOn(Ads, 'load').mockImplementation((kind) => {
    load(kind);
    if (kind === 'interstitial') return;
    waits.push(Math.floor((Date.now() - last) / 1000));
    last = Date.now();
  });

  vi.stubGlobal('__ads', 'none');
  onTestFinished(keepAdsLoaded());
  await pass(200);
  expect(waits).toEqual([0, 2, 4, 8, 16, 32, 64, 64]);

  // A screen asks too. That doesn't begin a second row of tries.
  waits = [];
  Ads.load('rewarded');
  await pass(100);
  expect(waits).toHaveLength(2);

  vi.stubGlobal('__ads', undefined);
  await pass(100);
  expect(await Ads.isReady('rewarded')).toBe(true);
  waits = [];
  await pass(100);
  expect(waits).toEqual([]);
  Ads.show('rewarded');
  expect(waits).toHaveLength(1);
});
