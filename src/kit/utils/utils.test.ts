import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { addCommas } from './addCommas';
import { debounce } from './debounce';
import { isHapticActivated } from './isHapticActivated';
import { shuffleArray } from './shuffleArray';
import { throttle } from './throttle';

it.each([
  [999, '999'],
  [1000, '1,000'],
  [1234567, '1,234,567'],
  [-123, '-123'],
  [-1234, '-1,234'],
])('writes %s as %s', (amount, text) => {
  expect(addCommas(amount)).toBe(text);
});

it('shuffles a copy', () => {
  const list = [1, 2, 3, 4, 5];
  const firsts = new Set(Array.from({ length: 200 }, () => shuffleArray(list)[0]));
  expect([...firsts].sort()).toEqual(list);
  expect(list).toEqual([1, 2, 3, 4, 5]);
});

it.each([
  [null, true],
  ['on', true],
  ['off', false],
  ['maybe', false],
])('with the vibration switch at %s the answer is %s', async (setting, answer) => {
  localStorage.clear();
  if (setting) localStorage.setItem('vibeSetting', setting);
  expect(await isHapticActivated()).toBe(answer);
});

describe('bursts of calls', () => {
  beforeEach(() => {
    vi.useFakeTimers();
  });
  afterEach(() => {
    vi.useRealTimers();
  });

  it('lets the first one of each window through', () => {
    const passed: number[] = [];
    const call = throttle((at: number) => passed.push(at), 16);
    for (const at of [0, 10, 20, 40]) {
      vi.setSystemTime(1_000_000 + at);
      call(at);
    }
    expect(passed).toEqual([0, 20, 40]);
  });

  it('waits for the last one', () => {
    const passed: number[] = [];
    const call = debounce((at: number) => passed.push(at), 300);
    for (const at of [0, 100, 200]) {
      call(at);
      vi.advanceTimersByTime(100);
    }
    vi.advanceTimersByTime(199);
    expect(passed).toEqual([]);
    vi.advanceTimersByTime(1);
    expect(passed).toEqual([200]);
  });
});
