import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Device } from '../../platform/device';
import { DialogLayer } from '../../platform/dialogs';
import { restart } from './restart';

const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockReturnValue();
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

it('begins anew when the line is back, unless the player has gone on without it', async () => {
  const find = vi.spyOn(Device, 'findGame').mockRejectedValue(new Error('No line'));
  const begin = vi.spyOn(Device, 'restart').mockReturnValue();
  render(<DialogLayer />);
  const first = restart();
  await pass(9000);
  fireEvent.click(screen.getByText('Go home'));
  expect(await first).toBe(false);
  const second = restart();
  await pass(9000);
  expect(begin).not.toHaveBeenCalled();
  find.mockResolvedValue();
  await pass(20_000);
  expect(await second).toBe(true);
  expect(begin).toHaveBeenCalledTimes(1);
});
