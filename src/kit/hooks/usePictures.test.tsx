import { act, render, renderHook, screen } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { DialogLayer } from '../../platform/dialogs';
import { Pictures } from '../../platform/pictures';
import { useNeededPictures, usePictures } from './usePictures';

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

it('never takes the pictures of an earlier list for those of the next', async () => {
  vi.spyOn(Pictures, 'preload').mockResolvedValue();
  const seen: [string, boolean][] = [];
  const { rerender } = renderHook(
    (picture: string) => {
      seen.push([picture, usePictures([picture])]);
    },
    { initialProps: 'crust' },
  );
  await act(async () => {});
  rerender('crumb');
  await act(async () => {});
  expect(seen).toEqual([
    ['crust', false],
    ['crust', true],
    ['crumb', false],
    ['crumb', true],
  ]);
});

it('opens a screen after a while without its pictures, but no game that needs them', async () => {
  vi.useFakeTimers();
  let arrive = () => {};
  const coming = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  vi.spyOn(Pictures, 'preload').mockReturnValue(coming);
  const { result } = renderHook(() => [usePictures(['oven']), useNeededPictures(['oven'])]);
  await act(() => vi.advanceTimersByTimeAsync(20_000));
  expect(result.current).toEqual([true, false]);
  arrive();
  await act(() => vi.advanceTimersByTimeAsync(0));
  expect(result.current).toEqual([true, true]);
});

it('never shows a screen that the player has given up', async () => {
  vi.useFakeTimers();
  vi.spyOn(Pictures, 'preload').mockReturnValue(new Promise(() => {}));
  render(<DialogLayer />);
  const goHome = vi.fn();
  const { result } = renderHook(() => useNeededPictures(['oven'], goHome));
  // Longer than anything that an earlier test has received would keep the offer away.
  await act(() => vi.advanceTimersByTimeAsync(20_000));
  await act(async () => screen.getByText('Go home').click());
  expect(goHome).toHaveBeenCalled();
  expect(result.current).toBe(false);
});
