import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { noteAnswer, onLineBack } from './lineBack';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

it('takes the first answer after a silence for the end of a tunnel, and no other', () => {
  const again = vi.fn();
  const off = onLineBack(again);
  noteAnswer();
  again.mockClear();
  for (const [silence, times] of [
    [1000, 0],
    [3000, 0],
    [20_000, 1],
    [1000, 1],
  ] as const) {
    vi.advanceTimersByTime(silence);
    noteAnswer();
    expect(again).toHaveBeenCalledTimes(times);
  }
  off();
});
