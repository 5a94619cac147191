import type { PictureSource } from '../../../platform/contract';

/** Has a page of its own in the book. */
export interface Feast {
  name: string;
  page: string;
  ink: string;
  /** Of the silhouettes of its ingredients. */
  tints: readonly string[];
  resultTint: string;
  /** The card on which it is announced. */
  card: string;
  cardInk: string;
}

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
  feast?: Feast;
}

export interface CardLook {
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
  /** How much larger than usual it is. */
  zoom?: number;
  /** Where the pictures of foods leave much room around them, these are drawn so much larger. */
  foodZoom?: number;
  /** Lies on what is still to be found. */
  texture?: PictureSource;
}

const PER_PAGE = 3;

/** A feast never comes between the recipes of a page: it waits for the next one. */
export const pagesOf = (recipes: readonly Recipe[]): Recipe[][] => {
  const feasts = recipes.filter(({ feast }) => feast);
  const others = recipes.filter(({ feast }) => !feast);
  const pages: Recipe[][] = [];
  for (let placed = 0; placed < recipes.length; placed += pages.at(-1)?.length ?? 1) {
    const [next] = feasts;
    const isNext = next && recipes.indexOf(next) <= placed;
    pages.push(isNext ? feasts.splice(0, 1) : others.splice(0, PER_PAGE));
  }
  return pages;
};

/** Every other page begins with the second card. */
const PATTERN = [
  [0, 1, 2],
  [1, 2, 1],
];

/** The card on which a recipe is printed in this book. */
export const cardOf = (
  { id, isHidden }: Recipe,
  recipes: readonly Recipe[],
  { cards, secretCard }: BookStyle,
): CardLook => {
  if (isHidden) return secretCard;
  const pages = pagesOf(recipes);
  const page = pages.findIndex((on) => on.some((recipe) => recipe.id === id));
  const place = pages[page]?.findIndex((recipe) => recipe.id === id) ?? 0;
  return cards[PATTERN[page % PATTERN.length]?.[place] ?? 0] ?? cards[0];
};

/** What every card that is announced shows beside the foods. */
export const cardPictures = ({ plus, equals, cards, secretCard }: BookStyle): string[] => [
  plus,
  equals,
  ...[...cards, secretCard].map(({ picture }) => picture),
];

/** The open book without its recipes. */
export const pagePictures = ({ cover, page, title, tab, forward, back }: BookStyle): string[] => [
  cover,
  page,
  title,
  tab,
  forward,
  back,
];
