import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { fakeAuth } from '../../../test/fakeAuth';
import { UserAPI } from '../../api/UserAPI';
import { AuthContext } from '../../contexts/AuthContext';
import { Translator } from '../../i18n/Translator';
import { Device } from '../../platform/device';
import { SubscribeModal } from './SubscribeModal';

afterEach(() => vi.restoreAllMocks());

const open = () => {
  let isVisible = true;
  let tell = (_: boolean) => {};
  vi.spyOn(Device, 'isVisible').mockImplementation(() => isVisible);
  vi.spyOn(Device, 'onVisible').mockImplementation((listener) => {
    tell = listener;
    return () => {};
  });
  vi.spyOn(Device, 'openUrl').mockResolvedValue(true);
  const auth = fakeAuth({
    canReceiveYoutubeReward: true,
    setUserCoinAmount: vi.fn(),
    setCanReceiveYoutubeReward: vi.fn(),
  });
  const onClose = vi.fn();
  render(
    <AuthContext value={auth}>
      <SubscribeModal onClose={onClose} />
    </AuthContext>,
  );
  const leaveAndReturn = async () => {
    for (const next of [false, true]) {
      isVisible = next;
      await act(async () => tell(next));
    }
  };
  const pressSubscribe = () => fireEvent.click(screen.getByLabelText(Translator.t('subscribe')));
  return { auth, onClose, leaveAndReturn, pressSubscribe };
};

const answer = (success: boolean) => ({
  success,
  rewardAmount: success ? 500 : 0,
  userCoinAmount: success ? 1500 : 1000,
});

it.each([
  { success: true, paid: [[1500]] },
  { success: false, paid: [] },
])('believes the server (paid: $success) and asks only once', async ({ success, paid }) => {
  const claim = vi.spyOn(UserAPI, 'adReward').mockResolvedValue(answer(success));
  const { auth, onClose, leaveAndReturn, pressSubscribe } = open();
  await leaveAndReturn();
  expect(claim).not.toHaveBeenCalled();
  pressSubscribe();
  await leaveAndReturn();
  await leaveAndReturn();
  expect(claim).toHaveBeenCalledTimes(1);
  expect(vi.mocked(auth.setUserCoinAmount).mock.calls).toEqual(paid);
  expect(auth.setCanReceiveYoutubeReward).toHaveBeenCalledWith(false);
  expect(onClose).toHaveBeenCalledTimes(success ? 0 : 1);
  expect(screen.queryAllByText('Received 500 Money.')).toHaveLength(success ? 1 : 0);
});

it('asks again at the next return when there was no answer', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const claim = vi
    .spyOn(UserAPI, 'adReward')
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue(answer(true));
  const { auth, leaveAndReturn, pressSubscribe } = open();
  pressSubscribe();
  await leaveAndReturn();
  expect(auth.setUserCoinAmount).not.toHaveBeenCalled();
  await leaveAndReturn();
  expect(claim).toHaveBeenCalledTimes(2);
  expect(auth.setUserCoinAmount).toHaveBeenCalledWith(1500);
});
