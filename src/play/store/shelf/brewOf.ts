import type { ConveniencePlacement } from '../../../api/ConvenienceAPI';

/** Which two ingredients give which result, by its place in the row. */
const BREWS = [
  [295, 296],
  [295, 297],
  [296, 297],
];

/** What comes out of the pot: whatever there is for two that don't go together. */
export const brewOf = (
  ingredients: readonly (number | undefined)[],
  results: readonly ConveniencePlacement[],
): ConveniencePlacement | undefined =>
  results[BREWS.findIndex((pair) => pair.every((id) => ingredients.includes(id)))] ?? results[0];
