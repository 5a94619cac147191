import { expect, it } from 'vitest';
import { nextViewers } from './ViewerDisplayEntity';

it.each([
  { viewers: 1_000_000, luck: 0.99, rises: true },
  { viewers: 1_000_001, luck: 0.95, rises: false },
  { viewers: 9_500_000, luck: 0.4, rises: true },
  { viewers: 10_000_001, luck: 0, rises: false },
])('a crowd of $viewers rises: $rises', ({ viewers, luck, rises }) => {
  expect(nextViewers(viewers, () => luck) > viewers).toBe(rises);
});
