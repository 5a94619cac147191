import { act, fireEvent, render } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Picture } from './pictures';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

it('asks again for a picture that did not come: after a while, and when the page shows itself', () => {
  const { container, rerender } = render(<Picture source="/a.png" />);
  const image = () => container.querySelector('img') ?? container;
  const shown = () => image().getAttribute('src');
  fireEvent.error(image());
  act(() => vi.advanceTimersByTime(2900));
  expect(shown()).toBe('/a.png');
  act(() => vi.advanceTimersByTime(200));
  expect(shown()).toBe('/a.png#1');

  fireEvent.error(image());
  fireEvent(document, new Event('visibilitychange'));
  expect(shown()).toBe('/a.png#2');

  fireEvent.error(image());
  rerender(<Picture source="/b.png" />);
  act(() => vi.advanceTimersByTime(60_000));
  expect(shown()).toBe('/b.png');
});
