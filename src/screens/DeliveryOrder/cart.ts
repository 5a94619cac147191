import type { DeliveryFood } from '../../api/DeliveryAPI';

/** A dish in the app, and how many of it are in the cart. */
export interface MenuFood extends DeliveryFood {
  count: number;
}

/** An order is exactly so many dishes: they fill the table. */
export const ORDER_SIZE = 3;

export const totalOf = (menu: readonly MenuFood[]) => ({
  count: menu.reduce((sum, { count }) => sum + count, 0),
  price: menu.reduce((sum, { count, price }) => sum + count * price, 0),
});

export type Total = ReturnType<typeof totalOf>;

/** One more of a dish, or one less. */
export const changeCount = (
  menu: readonly MenuFood[],
  id: number,
  change: 1 | -1,
): readonly MenuFood[] =>
  menu.map((food) =>
    food.id === id ? { ...food, count: Math.max(0, food.count + change) } : food,
  );

/** What a press for one more comes to. */
export const answerAdd = (
  { canDelivery, price }: DeliveryFood,
  total: Total,
  money: number,
): 'added' | 'closed' | 'full' | 'too expensive' => {
  if (!canDelivery) return 'closed';
  if (total.count >= ORDER_SIZE) return 'full';
  return total.price + price <= money ? 'added' : 'too expensive';
};

/** The dishes as they are served: in the menu's order, each as often as it was ordered. */
export const servedFoods = (menu: readonly MenuFood[]): DeliveryFood[] =>
  menu.flatMap(({ count, ...food }) => Array.from({ length: count }, () => food));
