import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { fakeAuth } from '../../../../test/fakeAuth';
import { keepAdsLoaded } from '../../../ads/keepAdsLoaded';
import { UserAPI } from '../../../api/UserAPI';
import { AuthContext } from '../../../contexts/AuthContext';
import { AdLayer } from '../../../platform/ads';
import { Back } from '../../../platform/back';
import { DialogLayer } from '../../../platform/dialogs';
import { FiveMinAdModal } from './FiveMinAdModal';

const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockReturnValue();
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const PAID = { success: true, rewardAmount: 500, userCoinAmount: 1500 };

const open = async () => {
  const auth = fakeAuth({ setUserCoinAmount: vi.fn() });
  const onClose = vi.fn();
  const onGone = vi.fn();
  const onLate = vi.fn(async () => {});
  onTestFinished(keepAdsLoaded());
  render(
    <AuthContext value={auth}>
      <AdLayer />
      <FiveMinAdModal onClose={onClose} onGone={onGone} onLate={onLate} />
      <DialogLayer />
    </AuthContext>,
  );
  await pass(400);
  return { auth, onClose, onGone, onLate };
};

const pressButton = () => {
  const button = document.querySelector('[src*="adButton"]') as Element;
  fireEvent.click(button);
  fireEvent.click(button);
};
const watch = async (ms: number) => {
  pressButton();
  await pass(ms);
  fireEvent.click(screen.getByLabelText('Close'));
  await pass(400);
};

it('pays only after a whole ad, and may be tried again after a short one', async () => {
  const claim = vi.spyOn(UserAPI, 'adReward').mockResolvedValue(PAID);
  const { auth, onGone } = await open();

  await watch(1500);
  expect(claim).not.toHaveBeenCalled();
  expect(screen.getByText('Watch to the end to get it.')).toBeTruthy();
  fireEvent.click(screen.getByText('Confirm'));

  await watch(3100);
  expect(claim).toHaveBeenCalledTimes(1);
  expect(auth.setUserCoinAmount).toHaveBeenCalledWith(1500);
  await pass(2400);
  expect(screen.getByText('Received 500 Money.')).toBeTruthy();
  fireEvent.click(screen.getByText('Confirm'));
  expect(onGone).toHaveBeenCalledTimes(1);
});

it('stays while the answer is on its way, and asks for no second ad when there was none', async () => {
  let fail = (_: Error) => {};
  const claim = vi
    .spyOn(UserAPI, 'adReward')
    .mockReturnValueOnce(new Promise((_, reject) => (fail = reject)))
    .mockResolvedValue(PAID);
  const { onClose } = await open();

  await watch(3100);
  Back.press();
  expect(onClose).not.toHaveBeenCalled();

  fail(new Error('No line'));
  await pass(400);
  fireEvent.click(screen.getByText('Confirm'));
  await pass(400);
  pressButton();
  await pass(2400);
  expect(claim).toHaveBeenCalledTimes(2);
  expect(screen.getByText('Received 500 Money.')).toBeTruthy();
});

it('tells of money that comes after the player has gone home', async () => {
  let pay = (_: typeof PAID) => {};
  vi.spyOn(UserAPI, 'adReward').mockReturnValue(new Promise((resolve) => (pay = resolve)));
  const { onGone, onLate } = await open();
  await watch(3100);
  await pass(9000);
  fireEvent.click(screen.getByText('Go home'));
  await pass(0);
  expect(onGone).toHaveBeenCalled();
  expect(onLate).not.toHaveBeenCalled();
  pay(PAID);
  await pass(0);
  expect(onLate).toHaveBeenCalled();
});
