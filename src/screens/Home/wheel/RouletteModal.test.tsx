import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { fakeAuth } from '../../../../test/fakeAuth';
import { RouletteRewardType } from '../../../api/enums';
import { HomeAPI } from '../../../api/HomeAPI';
import { AuthContext } from '../../../contexts/AuthContext';
import { AdLayer } from '../../../platform/ads';
import { Back } from '../../../platform/back';
import { DialogLayer } from '../../../platform/dialogs';
import { HttpError } from '../../../platform/http';
import { RouletteModal } from './RouletteModal';

const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockReturnValue();
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

const WHEEL = {
  id: 1,
  moveCharacterImage: '',
  frameImagePath: '',
  rouletteImagePath: '',
  buttonColor: 'red',
};
const PRIZE = {
  selectedSectionNumber: 5,
  rewardType: RouletteRewardType.GEM,
  amount: 3,
  imagePath: '',
};

const open = async () => {
  const onClose = vi.fn();
  let gems = 10;
  const auth = fakeAuth({
    setUserGemAmount: (next) => {
      gems = typeof next === 'function' ? next(gems) : next;
    },
  });
  render(
    <AuthContext value={auth}>
      <AdLayer />
      <RouletteModal wheel={WHEEL} onClose={onClose} />
      <DialogLayer />
    </AuthContext>,
  );
  await pass(200);
  return { onClose, gems: () => gems };
};

const watch = async () => {
  const button = screen.getByText(/Watch ADs/);
  fireEvent.click(button);
  fireEvent.click(button);
  await pass(10);
  Back.press();
  await pass(3100);
  fireEvent.click(screen.getByLabelText('Close'));
  await pass(10);
};

it('turns after the ad, and pays when it stands still', async () => {
  const draw = vi.spyOn(HomeAPI, 'receiveRouletteReward').mockResolvedValue(PRIZE);
  const { gems, onClose } = await open();
  await watch();
  await pass(4700);
  expect(gems()).toBe(10);
  await pass(200);
  expect(gems()).toBe(13);
  await pass(2400);
  fireEvent.click(screen.getByText('Confirm'));
  expect(draw).toHaveBeenCalledTimes(1);
  expect(onClose).toHaveBeenCalledTimes(1);
});

it.each(['fails', 'is closed too soon'])('pays nothing when the ad %s', async (trouble) => {
  const draw = vi.spyOn(HomeAPI, 'receiveRouletteReward');
  const { onClose } = await open();
  if (trouble === 'fails') vi.stubGlobal('__ads', 'broken');
  fireEvent.click(screen.getByText(/Watch ADs/));
  await pass(10);
  await pass(1000);
  if (trouble === 'is closed too soon') fireEvent.click(screen.getByLabelText('Close'));
  fireEvent.click(screen.getByText('Confirm'));
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(draw).not.toHaveBeenCalled();
});

it('wants no second ad when the server refused after the first, and can be closed', async () => {
  vi.spyOn(HomeAPI, 'receiveRouletteReward')
    .mockRejectedValueOnce(new Error('refused', { cause: new HttpError(429) }))
    .mockResolvedValue(PRIZE);
  const { gems, onClose } = await open();
  await watch();
  fireEvent.click(screen.getByText('Confirm'));
  Back.press();
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(gems()).toBe(10);
  fireEvent.click(screen.getByText(/Watch ADs/));
  await pass(4900);
  expect(gems()).toBe(13);
});
