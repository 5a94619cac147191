/** What the scratch ticket of the currency shop can hide, and how often out of 100 times. */
export const gemPrizes = [
  { id: 1, amount: 100, chance: 1 },
  { id: 2, amount: 30, chance: 3 },
  { id: 3, amount: 10, chance: 8 },
  { id: 4, amount: 5, chance: 16 },
  { id: 5, amount: 3, chance: 22 },
  { id: 6, amount: 2, chance: 24 },
  { id: 7, amount: 1, chance: 26 },
];

export type GemPrize = (typeof gemPrizes)[number];
