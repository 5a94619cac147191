import { expect, it } from 'vitest';
import { FruitType } from '../../../api/enums';
import { kitchenFruitStatus } from './kitchenFruitStatus';

const { COMMON, AD } = FruitType;

it.each([
  { owned: true, type: COMMON, stageId: 9, status: 'activated' },
  { owned: true, type: AD, stageId: 9, status: 'activated' },
  { owned: false, type: AD, stageId: 9, status: 'AD' },
  { owned: false, type: COMMON, stageId: 3, status: 'purchasable' },
  { owned: false, type: COMMON, stageId: 4, status: 'locked' },
])('on day 3 a fruit with $owned, $type, $stageId is $status', ({ status, ...fruit }) => {
  expect(kitchenFruitStatus(fruit, 3)).toBe(status);
});
