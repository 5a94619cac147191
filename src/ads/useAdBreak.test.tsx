import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { fakeAuth } from '../../test/fakeAuth';
import type { AdProbabilities } from '../api/AdProbabilities';
import { AuthContext } from '../contexts/AuthContext';
import { AdLayer, Ads } from '../platform/ads';
import { useAdBreak } from './useAdBreak';

let adBreak: ReturnType<typeof useAdBreak>;
const Screen = () => {
  adBreak = useAdBreak('kitchenEnd');
  return null;
};

const open = async (adProbabilities: AdProbabilities) => {
  const game = (hasScreen: boolean) => (
    <AuthContext value={fakeAuth({ adProbabilities })}>
      <AdLayer />
      {hasScreen && <Screen />}
    </AuthContext>
  );
  const view = render(game(true));
  await pass(1000);
  return { leave: () => view.rerender(game(false)) };
};
const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
/** Asks for the next step, and lets it come if nothing is in its way. */
const ask = (step: () => void) =>
  act(async () => {
    adBreak(step);
    await vi.advanceTimersByTimeAsync(0);
  });
const closeAd = async () => {
  await pass(3000);
  fireEvent.click(screen.getByLabelText('Close'));
};

let today = Date.now();

beforeEach(() => {
  // After an ad there is none for a while.
  today += 86_400_000;
  vi.useFakeTimers({ now: today });
  vi.spyOn(Math, 'random').mockReturnValue(0.5);
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

it.each([
  { kitchen: 0.51, isSkipAd: false, shows: true },
  { kitchen: 0.5, isSkipAd: false, shows: false },
  { kitchen: undefined, isSkipAd: false, shows: false },
  { kitchen: 1, isSkipAd: true, shows: false },
])(
  'at $kitchen (without ads: $isSkipAd) an ad comes before the next step: $shows',
  async (rule) => {
    await open(rule);
    const next = vi.fn();
    await ask(next);
    expect(next).toHaveBeenCalledTimes(rule.shows ? 0 : 1);
    if (rule.shows) await closeAd();
    expect(next).toHaveBeenCalledTimes(1);
  },
);

it('goes on when the ad fails, or when there is none', async () => {
  await open({ kitchen: 1, isSkipAd: false });
  const next = vi.fn();
  vi.stubGlobal('__ads', 'broken');
  await ask(next);
  vi.stubGlobal('__ads', 'none');
  await ask(next);
  expect(next).toHaveBeenCalledTimes(2);
});

it('goes on when nothing is heard of the ad, and can show the next one', async () => {
  await open({ kitchen: 1, isSkipAd: false });
  const next = vi.fn();
  vi.stubGlobal('__ads', 'hanging');
  await ask(next);
  await pass(7900);
  expect(next).not.toHaveBeenCalled();
  vi.unstubAllGlobals();
  await pass(1000);
  expect(next).toHaveBeenCalledTimes(1);
  await ask(next);
  await closeAd();
  expect(next).toHaveBeenCalledTimes(2);
});

it('goes on once, however often it is asked', async () => {
  await open({ kitchen: 1, isSkipAd: false });
  const next = vi.fn();
  adBreak(next);
  await ask(next);
  await closeAd();
  expect(next).toHaveBeenCalledTimes(1);
});

it.each(['while it waits', 'during the ad'])(
  'forgets the step of a screen that has gone %s',
  async (when) => {
    const { leave } = await open({ kitchen: 1, isSkipAd: false });
    const next = vi.fn();
    adBreak(next, when === 'while it waits' ? 1000 : 0);
    await pass(10);
    leave();
    await pass(1000);
    if (when === 'during the ad') await closeAd();
    expect(screen.queryByLabelText('Close')).toBeNull();
    expect(next).not.toHaveBeenCalled();
    expect(await Ads.isReady('interstitial')).toBe(when === 'while it waits');
  },
);
