import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { fakeAuth } from '../../../../test/fakeAuth';
import { GlobalMissionStatus, RewardType } from '../../../api/enums';
import { GlobalMissionAPI } from '../../../api/GlobalMissionAPI';
import { AuthContext } from '../../../contexts/AuthContext';
import { AdLayer, Ads } from '../../../platform/ads';
import { DialogLayer } from '../../../platform/dialogs';
import {
  HorizontalMoneyRoulette,
  type HorizontalMoneyRouletteProps,
} from './HorizontalMoneyRoulette';
import { BIG_MOMENT } from './useRoulette';

const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

interface Options extends Partial<HorizontalMoneyRouletteProps> {
  isSkipAd?: boolean;
  isEvent?: boolean;
}

const open = ({ isSkipAd = false, isEvent = false, ...props }: Options = {}) => {
  let money = 1000;
  const events: string[] = [];
  const auth = fakeAuth({
    adProbabilities: { isSkipAd },
    globalMissionStatus: isEvent ? GlobalMissionStatus.ACTIVE : GlobalMissionStatus.INACTIVE,
    setUserCoinAmount: (next) => {
      money = typeof next === 'function' ? next(money) : next;
    },
  });
  const game = (hasRoulette: boolean) => (
    <AuthContext value={auth}>
      <AdLayer />
      <DialogLayer />
      {hasRoulette && (
        <HorizontalMoneyRoulette
          baseReward={200}
          size={0.038}
          ad="storeResult"
          onPressStopBtn={(times) => events.push(`stop ${times}`)}
          onAdEnd={(times) => events.push(`over ${times}`)}
          {...props}
        />
      )}
    </AuthContext>
  );
  const view = render(game(true));
  return { events, money: () => money, leave: () => view.rerender(game(false)) };
};

/** The arrow stands in the middle then. */
const HALF_WAY = 900;

const stopButton = () => screen.getByText(/^\d{3,4}$/);
const touch = async () => {
  fireEvent.mouseDown(stopButton());
  fireEvent.mouseUp(stopButton());
  fireEvent.click(stopButton());
  await pass(10);
};
const adIsOn = () => screen.queryByLabelText('Close') !== null;
const closeAd = async () => {
  await pass(3000);
  fireEvent.click(screen.getByLabelText('Close'));
};

it('ends with the zone once, when the ad has closed', async () => {
  const { events } = open();
  await pass(HALF_WAY);
  expect(stopButton().textContent).toBe('1000');
  await touch();
  await touch();
  expect(screen.getByText('×5!')).toBeTruthy();
  await pass(BIG_MOMENT - 100);
  expect(adIsOn()).toBe(false);
  expect(events).toEqual(['stop 5']);
  await closeAd();
  expect(events).toEqual(['stop 5', 'over 5']);
});

it('is stopped by a screen reader, which presses without a touch', async () => {
  const { events } = open();
  await pass(HALF_WAY);
  fireEvent.click(stopButton());
  await pass(10);
  expect(events).toEqual(['stop 5']);
});

it.each([
  { when: 'the ad fails', isSkipAd: false, trouble: 'broken' },
  { when: 'the player sees no ads', isSkipAd: true, trouble: undefined },
])('ends without an ad when $when', async ({ isSkipAd, trouble }) => {
  const { events } = open({ isSkipAd });
  await pass(HALF_WAY);
  vi.stubGlobal('__ads', trouble);
  await touch();
  await pass(BIG_MOMENT);
  expect(events).toEqual(['stop 5', 'over 5']);
});

it('runs on while there is no ad, and can be stopped later', async () => {
  vi.spyOn(Ads, 'isReady').mockResolvedValueOnce(false).mockResolvedValueOnce(false);
  const { events } = open();
  await pass(HALF_WAY);
  await touch();
  expect(events).toEqual([]);
  fireEvent.click(screen.getByText('Confirm'));
  await touch();
  await closeAd();
  expect(events).toEqual(['stop 5', 'over 5']);
});

it('does nothing more when it has been removed', async () => {
  const { events, leave } = open();
  await pass(HALF_WAY);
  await touch();
  await pass(BIG_MOMENT);
  leave();
  await closeAd();
  expect(events).toEqual(['stop 5']);
});

describe('while the event is on', () => {
  const mission = (playCount: number) => ({
    currentUserPersonalMission: {
      playCount,
      personalMission: { targetCount: 3, rewardAmount: 1000, rewardType: RewardType.MONEY },
    },
  });
  const stamps = () => document.querySelectorAll('[src*="stamp_strawberry"]').length;

  it('stamps the board, and then the roulette comes', async () => {
    vi.spyOn(GlobalMissionAPI, 'personalMission').mockResolvedValue(mission(3));
    const setGoGlobalMission = vi.fn();
    const { money } = open({ isEvent: true, setGoGlobalMission });
    await pass(100);
    expect(stamps()).toBe(3);
    expect(setGoGlobalMission).toHaveBeenCalledWith(true);
    expect(money()).toBe(1000);
    await pass(4200);
    expect(stamps()).toBe(3);
    expect(money()).toBe(2000);
    await pass(300);
    expect(stamps()).toBe(0);
    expect(stopButton()).toBeTruthy();
  });

  it.each([
    ['fails', 100, () => Promise.reject(new Error('offline'))],
    ['never comes', 3100, () => new Promise<never>(() => {})],
  ])('shows the roulette when the answer %s', async (_, wait, answer) => {
    vi.spyOn(GlobalMissionAPI, 'personalMission').mockImplementation(answer);
    vi.spyOn(console, 'warn').mockReturnValue();
    open({ isEvent: true });
    await pass(wait);
    expect(stopButton()).toBeTruthy();
  });
});
