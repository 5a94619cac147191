import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { DialogLayer } from '../../platform/dialogs';
import { WaitingMark } from '../widgets/WaitingMark';
import { waitFor } from './waitFor';

const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
const isMarked = () => screen.queryByRole('progressbar') !== null;
const wayHome = () => screen.queryByText('Go home');

beforeEach(() => {
  vi.useFakeTimers();
  render(
    <>
      <WaitingMark />
      <DialogLayer />
    </>,
  );
});
afterEach(() => {
  vi.useRealTimers();
});

/** Something that is done after so many ms. */
const work = (ms: number) =>
  new Promise<string>((resolve) => setTimeout(() => resolve('done'), ms));

it('shows a mark, then a way home, and neither once the answer is there', async () => {
  const answer = waitFor(work(9000));
  await pass(1900);
  expect(isMarked()).toBe(false);
  await pass(200);
  expect(isMarked()).toBe(true);
  expect(wayHome()).toBeNull();
  await pass(6000);
  expect([isMarked(), wayHome()]).toEqual([false, expect.anything()]);
  await pass(1000);
  expect([isMarked(), wayHome()]).toEqual([false, null]);
  expect(await answer).toBe('done');
});

it('offers no way home while more is coming', async () => {
  let isSlow = true;
  const answer = waitFor(work(60_000), { isComing: () => isSlow });
  await pass(20_000);
  expect([isMarked(), wayHome()]).toEqual([true, null]);
  isSlow = false;
  await pass(1000);
  fireEvent.click(screen.getByText('Go home'));
  expect(await answer).toBeUndefined();
});

it('lets the player go home, and tells when the work is done after all', async () => {
  const whenLate = vi.fn(async () => {});
  const answer = waitFor(work(20_000), { whenLate });
  await pass(8000);
  fireEvent.click(screen.getByText('Try again'));
  await pass(100);
  expect(isMarked()).toBe(true);
  await pass(7900);
  fireEvent.click(screen.getByText('Go home'));
  expect(await answer).toBeUndefined();
  expect(whenLate).not.toHaveBeenCalled();
  await pass(5000);
  expect(whenLate).toHaveBeenCalledTimes(1);
  expect(isMarked()).toBe(false);
});
