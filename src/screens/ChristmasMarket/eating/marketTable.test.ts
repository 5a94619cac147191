import { expect, it } from 'vitest';
import { marketFoods } from '../../../../server/market/foods';
import { eatUp } from '../../../../test/eatUp';
import { ConvenienceFoodSizeType } from '../../../api/enums';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import { marketTable, unwrapped } from './marketTable';

it.each(marketFoods.map((food) => ({ name: `${food.name} (${food.id})`, food })))(
  '$name can be eaten up wherever it stands, and looks as large as the others',
  ({ food }) => {
    const isBig = food.sizeType === ConvenienceFoodSizeType.Big;
    const foods = Array(isBig ? 1 : 3).fill(unwrapped(food));
    const { table, isOver } = eatUp(foods, marketTable(foods));
    expect(isOver).toBe(true);

    const [first] = table.foods;
    const side = Math.min(first?.width ?? 0, first?.height ?? 0) / SCREEN_HEIGHT;
    expect(side).toBeCloseTo(isBig ? 0.26 : 0.15, 2);
  },
);
