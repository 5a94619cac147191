import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { AdLayer, Ads } from './ads';
import type { AdKind, Off } from './contract';

const EVENTS = [
  'loaded',
  'loadFailed',
  'displayed',
  'paid',
  'reward',
  'closed',
  'displayFailed',
] as const;

let heard: string[] = [];
let offs: Off[] = [];

beforeEach(() => {
  vi.useFakeTimers();
  // With nowhere to draw it, an ad that was left is used up.
  for (const kind of ['interstitial', 'rewarded'] as const) Ads.show(kind);
  heard = [];
  offs = (['interstitial', 'rewarded'] as const).flatMap((kind) =>
    EVENTS.map((event) => Ads.on(kind, event, () => heard.push(event))),
  );
});
afterEach(() => {
  for (const off of offs) off();
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

const loadAndShow = async (kind: AdKind) => {
  Ads.load(kind);
  await pass(1000);
  act(() => Ads.show(kind));
};

it('can be closed early, and was not watched then', async () => {
  render(<AdLayer />);
  await loadAndShow('rewarded');
  expect(screen.queryByLabelText('Close')).toBeNull();
  await pass(1000);
  fireEvent.click(screen.getByLabelText('Close'));
  await pass(3000);
  expect(heard).toEqual(['loaded', 'displayed', 'paid', 'closed']);
});

it.each([
  ['interstitial', ['loaded', 'displayed', 'paid', 'closed']],
  ['rewarded', ['loaded', 'displayed', 'paid', 'reward', 'closed']],
] as const)('closes an %s ad once, after it has been watched', async (kind, events) => {
  render(<AdLayer />);
  await loadAndShow(kind);
  await pass(3000);
  const cross = screen.getByLabelText('Close');
  fireEvent.click(cross);
  fireEvent.click(cross);
  expect(heard).toEqual(events);
  expect(await Ads.isReady(kind)).toBe(false);
});

it('fails to display what is not ready, or while there is nowhere to draw it', async () => {
  Ads.show('rewarded');
  await loadAndShow('rewarded');
  expect(heard).toEqual(['displayFailed', 'loaded', 'displayFailed']);
});

it.each([
  ['none', ['loadFailed', 'displayFailed']],
  ['broken', ['loaded', 'displayFailed']],
])('lets tests switch on trouble: %s', async (trouble, events) => {
  vi.stubGlobal('__ads', trouble);
  render(<AdLayer />);
  await loadAndShow('interstitial');
  expect(heard).toEqual(events);
});

it('lets players be for three minutes after an interstitial, and never speaks of a failure', async () => {
  render(<AdLayer />);
  await loadAndShow('interstitial');
  await pass(3000);
  fireEvent.click(screen.getByLabelText('Close'));
  heard = [];
  Ads.load('interstitial');
  Ads.load('rewarded');
  await pass(179_000);
  expect([await Ads.isReady('interstitial'), await Ads.isReady('rewarded')]).toEqual([false, true]);
  await pass(1000);
  expect(await Ads.isReady('interstitial')).toBe(true);
  expect(heard).toEqual(['loaded', 'loaded']);
});
