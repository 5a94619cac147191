import { expect, it } from 'vitest';
import { foodCalled } from '../../../server/store/foods';
import { larder } from '../../../server/store/larder';
import { eatUp } from '../../../test/eatUp';
import { ConvenienceFoodSizeType } from '../../api/enums';
import { storeTable } from './storeTable';

it.each(larder.map(({ picture }) => picture))(
  '%s can be eaten up wherever it stands, by a finger that brings it to the mouth and stays',
  (picture) => {
    const food = foodCalled(picture);
    const foods = Array(food.sizeType === ConvenienceFoodSizeType.Big ? 1 : 5).fill(food);
    expect(eatUp(foods, storeTable(foods)).isOver).toBe(true);
  },
);
