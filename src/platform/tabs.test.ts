import { expect, it, vi } from 'vitest';

const openTab = async () => {
  vi.resetModules();
  return (await import('./tabs')).Tabs;
};

it('finds what another tab holds, until that gives it back', async () => {
  const [mine, other] = [await openTab(), await openTab()];
  const giveBack = other.hold('card');
  expect(await mine.isHeld('card')).toBe(true);
  expect(await mine.isHeld('another')).toBe(false);
  giveBack();
  expect(await mine.isHeld('card')).toBe(false);
});
