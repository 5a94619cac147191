import { expect, it } from 'vitest';
import { fakeFruit } from '../../../../test/fakeFruit';
import { hangSkewer } from './hangSkewer';

it('hangs the last fruit half below the box, each above it over a quarter of the lower one', () => {
  const { box, fruits } = hangSkewer([60, 100, 80].map((size) => fakeFruit({ size })));
  const [first, second, last] = fruits;
  if (!first || !second || !last) throw new Error('Three fruits were hung');
  expect(last.top + last.height / 2).toBeCloseTo(box.height);
  expect(second.top + second.height).toBeCloseTo(last.top + last.height / 4);
  expect(first.top + first.height).toBeCloseTo(second.top + second.height / 4);
});
