import { act, render } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { Pictures } from '../../platform/pictures';
import { pauseExecution } from '../utils/pauseExecution';
import { WholePicture } from './WholePicture';

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

it.each([
  { what: 'hides at once what lies behind it when it was there before', wait: 10, isSoft: false },
  { what: 'comes softly when it comes late', wait: 1000, isSoft: true },
])('$what', async ({ wait, isSoft }) => {
  vi.useFakeTimers();
  vi.spyOn(Pictures, 'preload').mockImplementation(() => pauseExecution(wait));
  const { container } = render(<WholePicture source={`https://a.example/${wait}.png`} />);
  expect(container.querySelector('img')).toBeNull();
  await act(() => vi.advanceTimersByTimeAsync(wait + 50));
  const opacity = Number(container.querySelector('img')?.parentElement?.style.opacity);
  expect(opacity < 1).toBe(isSoft);
});
