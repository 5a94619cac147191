import { expect, it } from 'vitest';
import type { ConveniencePlacement } from '../../../api/ConvenienceAPI';
import { brewOf } from './brewOf';

const results = [{ id: 0 }, { id: 1 }, { id: 2 }] as ConveniencePlacement[];

it.each([
  { pair: [295, 296], id: 0 },
  { pair: [297, 295], id: 1 },
  { pair: [296, 297], id: 2 },
  { pair: [1, 2], id: 0 },
])('$pair gives result $id', ({ pair, id }) => {
  expect(brewOf(pair, results)?.id).toBe(id);
});
