import { afterEach, expect, it, vi } from 'vitest';
import { Share } from './share';

afterEach(() => {
  vi.unstubAllGlobals();
});

it.each([
  { sheet: 'is used', share: async () => {}, counts: true },
  {
    sheet: 'is closed',
    share: () => Promise.reject(new DOMException('', 'AbortError')),
    counts: true,
  },
  {
    sheet: 'may not open',
    share: () => Promise.reject(new DOMException('', 'NotAllowedError')),
    counts: false,
  },
  { sheet: 'does not exist', counts: false },
])('a text counts as shared when the sheet $sheet: $counts', async ({ share, counts }) => {
  vi.stubGlobal('navigator', share ? { canShare: () => true, share } : {});
  expect(await Share.text('A gift', 'https://game.test/')).toBe(counts);
});
