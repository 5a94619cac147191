import { act, fireEvent, render } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Picture, Pictures } from './pictures';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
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

/** From now on requests for pictures succeed or fail by this rule. */
const answerIf = (comes: () => boolean) =>
  vi.stubGlobal('Image', function image() {
    const decode = () => (comes() ? Promise.resolve() : Promise.reject(new Error()));
    return Object.assign(document.createElement('img'), { decode });
  });

it('waits for a picture that a tunnel keeps away, and for none that does not exist', async () => {
  const line = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  answerIf(() => navigator.onLine);
  const isThere = vi.fn();
  Pictures.preload(['/train.png']).then(isThere);
  await vi.advanceTimersByTimeAsync(5000);
  expect(isThere).not.toHaveBeenCalled();
  line.mockReturnValue(true);
  fireEvent(window, new Event('online'));
  await vi.advanceTimersByTimeAsync(100);
  expect(isThere).toHaveBeenCalled();

  answerIf(() => false);
  await Pictures.preload(['/no-such.png']);
});
