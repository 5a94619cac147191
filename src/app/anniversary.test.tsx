import { act, fireEvent, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { connect, onNewDevice, rest, see, until } from '../../test/connect';
import { AttendanceAPI } from '../api/AttendanceAPI';
import { Pictures } from '../platform/pictures';
import { App } from './App';

onNewDevice();

/** The second start of a player for whom the anniversary has begun. */
const comeBack = async () => {
  vi.spyOn(Pictures, 'preload').mockResolvedValue();
  const server = await connect('anniversary', 'quickDays');
  const { unmount } = render(<App />);
  await see('Start LIVE');
  await rest();
  unmount();
  server.clock.now += 60_000;
  render(<App />);
  await see('Tap to blow out the candles');
  return server;
};

const touch = async (label: string) => {
  const find = () =>
    screen.queryAllByLabelText(label).find((one) => one.getAttribute('aria-disabled') !== 'true');
  fireEvent.click(await until(label, find));
};

it('greets in place of Home, pays once though the answer is lost, and lets Home stay', async () => {
  const server = await comeBack();
  server.lose('/attendance/attendanceReward');
  await touch('Tap to blow out the candles');
  await touch('Tap to open gift!');
  await see('You got 200 Money');
  await see('Keep checking in for more rewards!');
  await see('Start LIVE');
  const { attendanceEvent, activateTodayReward } = await AttendanceAPI.getAttendanceEvent();
  const claimed = attendanceEvent?.attendanceRewards.filter(
    ({ userAttendanceRewards }) => userAttendanceRewards.length > 0,
  );
  expect([claimed?.length, activateTodayReward]).toEqual([1, false]);
});

it('leads Home who has no line for the present', async () => {
  const server = await comeBack();
  server.fail('refuses', 0);
  await touch('Tap to blow out the candles');
  // The way out is offered later than anybody waits for anything else.
  await act(() => vi.advanceTimersByTimeAsync(5000));
  fireEvent.click(await see('Go home'));
  await see('Start LIVE');
  server.mend();
  await act(rest);
});
