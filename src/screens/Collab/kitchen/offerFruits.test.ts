import { expect, it } from 'vitest';
import { fakeFruit } from '../../../../test/fakeFruit';
import { offerFruits } from './offerFruits';

it('offers what the guest has brought first and for free, by the number that shows know', () => {
  const fruits = [
    fakeFruit({ id: 1, newId: 101 }),
    fakeFruit({ id: 2, newId: 102, owned: false }),
    fakeFruit({ id: 3, newId: 103, owned: false }),
  ];
  const offered = offerFruits(fruits, [{ id: 103 }, { id: 2 }, { id: 999 }]);
  expect(offered.map(({ id, owned, isGuest }) => [id, owned, isGuest])).toEqual([
    [3, true, true],
    [1, true, false],
    [2, false, false],
  ]);
});
