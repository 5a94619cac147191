import type { Gift } from '../presents/gifts';

const money = (...amounts: number[]): Gift[] =>
  amounts.map((amount) => ({ kind: 'money', amount }));

/** The tiles of every board are drawn for these kinds of presents: the fifth, eighth and tenth are things. */
const tenDays = (deskItem: number, character: number, pet: number): Gift[] => [
  ...money(200, 200, 400, 200),
  { kind: 'deskItem', id: deskItem },
  ...money(300, 500),
  { kind: 'character', id: character },
  ...money(1000),
  { kind: 'pet', id: pet },
];

/** What the stamp board of each season gives. */
export const boards = {
  spring: tenDays(3, 11, 4),
  summer: tenDays(7, 8, 3),
  autumn: tenDays(6, 12, 2),
  winter: tenDays(4, 5, 7),
};

export type Season = keyof typeof boards;

const sixDays = (thing: Gift): Gift[] => [...money(200, 400, 200, 800, 400), thing];

/** The anniversary's 24 days. */
export const letterDays: readonly Gift[] = [
  ...sixDays({ kind: 'deskItem', id: 9 }),
  ...sixDays({ kind: 'character', id: 9 }),
  ...sixDays({ kind: 'deskItem', id: 10 }),
  ...sixDays({ kind: 'pet', id: 8 }),
];

/** Money that comes on top on some of them. */
export const milestones: { readonly [day: number]: number } = {
  6: 500,
  12: 700,
  18: 1000,
  24: 1500,
};
