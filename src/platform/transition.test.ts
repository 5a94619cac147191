import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { transition } from './transition.web';

beforeEach(() => {
  vi.useFakeTimers();
  document.body.innerHTML = '<div id="root"></div>';
});

afterEach(() => {
  vi.useRealTimers();
  Reflect.deleteProperty(document, 'startViewTransition');
  document.body.innerHTML = '';
});

/** Opens a screen that is ready after so many ms, and tells when the old one gives way. */
const open = async (ready: number): Promise<number> => {
  let gaveWay = -1;
  const began = Date.now();
  Reflect.set(document, 'startViewTransition', (update: () => Promise<void>) => {
    const updated = update().then(() => {
      gaveWay = Date.now() - began;
    });
    return { ready: updated };
  });
  const page = document.getElementById('root');
  transition(() => page?.insertAdjacentHTML('beforeend', '<div aria-busy="true"></div>'));
  setTimeout(() => page?.replaceChildren(), ready);
  await vi.advanceTimersByTimeAsync(2000);
  return gaveWay;
};

it.each([
  [150, 160],
  [1500, 400],
])(
  'keeps the old screen until the new one is ready after %i ms, but not for long',
  async (ready, gone) => {
    expect(await open(ready)).toBe(gone);
  },
);
