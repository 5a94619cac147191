import { expect, it } from 'vitest';
import { fakeDay } from '../../../test/fakeDay';
import { bonusOf, calculateCurrentPageStartIndex, currentPage } from './letterPage';

it.each([
  [0, 24, 0],
  [5, 24, 0],
  [6, 24, 6],
  [23, 24, 18],
  [24, 24, 18],
  [12, 10, 6],
  [0, 0, 0],
])('after %i of %i days the sheet begins at %i', (claimed, total, start) => {
  expect(calculateCurrentPageStartIndex(claimed, total)).toBe(start);
});

it('shows each day once, and knows what a milestone pays on top', () => {
  const days = Array.from({ length: 12 }, (_, i) =>
    fakeDay(i + 1, { userAttendanceRewards: i < 6 ? [{}] : [] }),
  );
  const bonus = fakeDay(12, { id: 112, amount: 700 });
  const rewards = [...days.toReversed(), bonus];
  expect(currentPage(rewards).map(({ id }) => id)).toEqual([7, 8, 9, 10, 11, 12]);
  expect([bonusOf(rewards, 12), bonusOf(rewards, 11)]).toEqual([700, 0]);
});
