import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { fakeAuth } from '../../../../test/fakeAuth';
import { fakeDay } from '../../../../test/fakeDay';
import { AttendanceAPI } from '../../../api/AttendanceAPI';
import { AttendanceRewardType } from '../../../api/enums';
import { AuthContext } from '../../../contexts/AuthContext';
import { Back } from '../../../platform/back';
import { DialogLayer } from '../../../platform/dialogs';
import { HttpError } from '../../../platform/http';
import { Pictures } from '../../../platform/pictures';
import { StampBoard } from './StampBoard';

const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

const open = async (activateTodayReward = true) => {
  vi.spyOn(Pictures, 'preload').mockResolvedValue();
  const onClose = vi.fn();
  let money = 0;
  const auth = fakeAuth({
    setUserCoinAmount: (next) => {
      money = typeof next === 'function' ? next(money) : next;
    },
  });
  const attendanceEvent = {
    attendanceRewards: [
      fakeDay(1, { userAttendanceRewards: [{}] }),
      fakeDay(2),
      fakeDay(3, { type: AttendanceRewardType.Pet, amount: 0, name: 'Penguin' }),
    ],
    backgroundImage: '',
    todayArrowImage: 'arrow.png',
    stampStickImage: 'stick.png',
    receiveBtnImage: '',
    closeBtnImage: '',
    confirmBtnImage: '',
  };
  render(
    <AuthContext value={auth}>
      <StampBoard
        board={{ attendanceEvent, activateTodayReward }}
        onPay={() => {}}
        onPaid={() => {}}
        onClose={onClose}
      />
      <DialogLayer />
    </AuthContext>,
  );
  await pass(10);
  return { onClose, money: () => money };
};

it('pays, shows and stamps today, and only then lets itself be closed', async () => {
  const claim = vi
    .spyOn(AttendanceAPI, 'giveAttendanceReward')
    .mockResolvedValue({ attendanceReward: fakeDay(2) });
  const { onClose, money } = await open();
  const get = screen.getByText('Get');
  fireEvent.click(get);
  fireEvent.click(get);
  fireEvent.click(screen.getByLabelText('2'));
  await pass(10);
  await pass(3000);
  expect(claim).toHaveBeenCalledOnce();
  expect(money()).toBe(200);
  Back.press();
  expect(screen.queryByLabelText('Close')).toBeNull();
  fireEvent.click(screen.getByText('Confirm'));
  await pass(800);
  expect(document.querySelector('[src*="arrow.png"]')).toBeNull();
  fireEvent.click(screen.getByLabelText('Close'));
  expect(onClose).toHaveBeenCalledOnce();
});

it.each([
  { when: 'has paid today already', answer: { attendanceReward: null }, says: /has been opened/ },
  { when: 'refuses', answer: undefined, says: /An error has occurred/ },
])('says so and closes when the server $when', async ({ answer, says }) => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const claim = vi.spyOn(AttendanceAPI, 'giveAttendanceReward');
  if (answer) claim.mockResolvedValue(answer);
  else claim.mockRejectedValue(new Error('refused', { cause: new HttpError(409) }));
  const { onClose, money } = await open();
  fireEvent.click(screen.getByText('Get'));
  await pass(10);
  expect(screen.getByText(says)).toBeTruthy();
  expect([onClose.mock.calls.length, money()]).toEqual([1, 0]);
  act(() => Back.press());
});

it('tells what a day to come gives, and can be closed at once on a day that has its stamp', async () => {
  const { onClose } = await open(false);
  fireEvent.click(screen.getByLabelText('3'));
  await pass(10);
  expect(screen.getByText('Day 3 Reward: Penguin')).toBeTruthy();
  fireEvent.click(screen.getByText('Confirm'));
  fireEvent.click(screen.getByLabelText('Close'));
  expect(onClose).toHaveBeenCalledOnce();
});
