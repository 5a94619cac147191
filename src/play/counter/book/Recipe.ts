/** What foods become together. */
export interface Recipe {
  id: number;
  /** As it is printed. The first is 1. */
  number: number;
  /** Printed on the secret card. */
  isHidden: boolean;
  ingredients: readonly string[];
  result: string;
  /** Pictures for who hasn't found it yet. Where there are none, silhouettes are shown. */
  hints?: { ingredients: readonly string[]; result: string };
}

interface CardLook {
  picture: string;
  /** Of its silhouettes. */
  tint: string;
  ink: string;
}

/** The book's pictures and colours. */
export interface BookStyle {
  icon: string;
  cover: string;
  /** Lies on the cover, and on the feet of what sticks out of it. */
  page: string;
  title: string;
  tab: string;
  tabInk: string;
  tabShadow: string;
  back: string;
  forward: string;
  plus: string;
  equals: string;
  cards: readonly [CardLook, CardLook, CardLook];
  secretCard: CardLook;
}

export const PER_PAGE = 3;

/** Every other page begins with the second card. */
const PATTERN = [
  [0, 1, 2],
  [1, 2, 1],
];

/** The card of a recipe at this place of the book, from 0. */
export const cardAt = ({ cards, secretCard }: BookStyle, place: number, isHidden: boolean) => {
  if (isHidden) return secretCard;
  const row = PATTERN[Math.floor(place / PER_PAGE) % PATTERN.length];
  return cards[row?.[place % PER_PAGE] ?? 0] ?? cards[0];
};
