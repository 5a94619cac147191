import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { fakeAuth } from '../../../../test/fakeAuth';
import { PromoCodeAPI, type UserRedeem } from '../../../api/PromoCodeAPI';
import { AuthContext } from '../../../contexts/AuthContext';
import { Back } from '../../../platform/back';
import { DialogLayer } from '../../../platform/dialogs';
import { HttpError } from '../../../platform/http';
import { Pictures } from '../../../platform/pictures';
import { Present } from './Present';

const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const present = (changes: Partial<UserRedeem['redeemItem']> = {}): UserRedeem => ({
  id: 4,
  redeemItem: {
    type: 'Gem',
    amount: 5,
    name: 'Welcome gems',
    imagePath: 'gems.png',
    redeemItemTranslations: [],
    ...changes,
  },
});

const open = async (userRedeem = present()) => {
  vi.spyOn(Pictures, 'preload').mockResolvedValue();
  const onEnd = vi.fn();
  let gems = 10;
  const auth = fakeAuth({
    setUserGemAmount: (next) => {
      gems = typeof next === 'function' ? next(gems) : next;
    },
  });
  render(
    <AuthContext value={auth}>
      <Present userRedeem={userRedeem} onBegin={() => {}} onEnd={onEnd} />
      <DialogLayer />
    </AuthContext>,
  );
  await pass(10);
  return { onEnd, gems: () => gems };
};

it('is received once, and then shown', async () => {
  const receive = vi.spyOn(PromoCodeAPI, 'receiveUserRedeem').mockResolvedValue({});
  const { gems, onEnd } = await open();
  const get = screen.getByText('Get');
  fireEvent.click(get);
  fireEvent.click(get);
  await pass(10);
  await pass(1700);
  expect(receive).toHaveBeenCalledTimes(1);
  expect(gems()).toBe(15);
  expect(screen.getByText(/You've got 5 Gems/)).toBeTruthy();
  fireEvent.click(screen.getByText('Confirm'));
  expect(onEnd).toHaveBeenCalledTimes(1);
});

it('can be closed only when the server has refused it', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(PromoCodeAPI, 'receiveUserRedeem').mockRejectedValue(
    new Error('refused', { cause: new HttpError(409) }),
  );
  const { gems, onEnd } = await open();
  Back.press();
  expect(onEnd).not.toHaveBeenCalled();
  fireEvent.click(screen.getByText('Get'));
  await pass(10);
  fireEvent.click(screen.getByText('Confirm'));
  Back.press();
  expect(onEnd).toHaveBeenCalledTimes(1);
  expect(gems()).toBe(10);
});

it('names a thing as the server gave it', async () => {
  vi.spyOn(PromoCodeAPI, 'receiveUserRedeem').mockResolvedValue({
    rewardItem: { name: 'Duckling', thumbImage: 'duck.png' },
  });
  await open(present({ type: 'Pet', amount: 1, name: 'A pet' }));
  fireEvent.click(screen.getByText('Get'));
  await pass(10);
  expect(screen.getByText('You got Duckling')).toBeTruthy();
  expect(document.querySelector('[src*="duck.png"]')).toBeTruthy();
});
