import { expect, it } from 'vitest';

/** A copy of its own. To reset all modules would leave later test files with two of each. */
const openTab = async (name: string) => {
  const file = `./tabs.web.ts?${name}`;
  return ((await import(file)) as typeof import('./tabs')).Tabs;
};

it('finds what another tab holds, until that gives it back', async () => {
  const [mine, other] = [await openTab('mine'), await openTab('other')];
  expect(mine).not.toBe(other);
  const giveBack = other.hold('card');
  expect(await mine.isHeld('card')).toBe(true);
  expect(await mine.isHeld('another')).toBe(false);
  giveBack();
  expect(await mine.isHeld('card')).toBe(false);
});
