import { expect, it } from 'vitest';
import { answerAdd, changeCount, type MenuFood, servedFoods, totalOf } from './cart';

const menuOf = (...counts: number[]) =>
  counts.map((count, i) => ({
    id: i + 1,
    count,
    price: 100 * (i + 1),
    canDelivery: true,
  })) as MenuFood[];

it.each([
  { cart: [0, 0], money: 199, answer: 'too expensive' },
  { cart: [1, 0], money: 300, answer: 'added' },
  { cart: [1, 0], money: 299, answer: 'too expensive' },
  { cart: [3, 0], money: 9000, answer: 'full' },
  { cart: [3, 0], money: 9000, canDelivery: false, answer: 'closed' },
])('with $cart and $money in the purse one more dish is $answer', (rule) => {
  const { cart, money, answer, canDelivery = true } = rule;
  const [, dish] = menuOf(...cart);
  const total = totalOf(menuOf(...cart));
  expect(answerAdd({ ...dish, canDelivery } as MenuFood, total, money)).toBe(answer);
});

it('serves the dishes in the order of the menu, each as often as it was ordered', () => {
  const menu = changeCount(changeCount(menuOf(1, 0, 1), 3, 1), 2, -1);
  expect(totalOf(menu)).toEqual({ count: 3, price: 700 });
  expect(servedFoods(menu).map(({ id }) => id)).toEqual([1, 3, 3]);
});
