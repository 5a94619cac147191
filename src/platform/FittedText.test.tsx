import { render, screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { FittedText } from './FittedText';

const TEXT = '2026 Awards';

afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

test('a text that was written on a hidden screen is fitted when the screen shows', () => {
  let room = 0;
  let show = () => {};
  vi.stubGlobal(
    'ResizeObserver',
    class {
      constructor(onSize: () => void) {
        show = onSize;
      }
      observe() {}
      unobserve() {}
      disconnect() {}
    },
  );
  vi.spyOn(HTMLElement.prototype, 'clientWidth', 'get').mockImplementation(() => room);
  vi.spyOn(HTMLElement.prototype, 'scrollWidth', 'get').mockImplementation(function (
    this: HTMLElement,
  ) {
    return room && 10 * Number.parseFloat(this.style.fontSize);
  });

  render(
    <FittedText numberOfLines={1} style={{ fontSize: 20 }}>
      {TEXT}
    </FittedText>,
  );
  room = 100;
  show();
  expect(Number.parseFloat(screen.getByText(TEXT).style.fontSize)).toBeLessThanOrEqual(10);
});
