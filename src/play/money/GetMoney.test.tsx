import { act, render } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { GetMoney } from './GetMoney';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

it('ends once, when the last icon has vanished', () => {
  const onEnd = vi.fn();
  render(<GetMoney onEnd={onEnd} />);
  act(() => vi.advanceTimersByTime(3500));
  expect(onEnd).not.toHaveBeenCalled();
  act(() => vi.advanceTimersByTime(1000));
  expect(onEnd).toHaveBeenCalledTimes(1);
});

it('says nothing when it is removed before', () => {
  const onEnd = vi.fn();
  const { unmount } = render(<GetMoney onEnd={onEnd} />);
  act(() => vi.advanceTimersByTime(1000));
  unmount();
  vi.advanceTimersByTime(5000);
  expect(onEnd).not.toHaveBeenCalled();
});
