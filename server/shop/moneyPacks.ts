export interface MoneyPack {
  id: number;
  amount: number;
  /** In gems. */
  price: number;
  /** Before the discount. */
  fakePrice?: number;
  picture: string;
  /** Stands where the discount would. */
  badge?: string;
}

/** One row of the currency shop, and no more than that. */
export const moneyPacks: MoneyPack[] = [
  { id: 1, amount: 5000, price: 10, picture: '/content/shop/money-1.webp' },
  { id: 2, amount: 15000, price: 25, fakePrice: 30, picture: '/content/shop/money-2.webp' },
  {
    id: 3,
    amount: 50000,
    price: 70,
    fakePrice: 100,
    picture: '/content/shop/money-3.webp',
    badge: '/content/shop/best.webp',
  },
];
