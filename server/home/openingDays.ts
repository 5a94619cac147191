import type { HomeButtonKey } from '../../src/api/HomeButtonInfo';

/**
 * From which day of the player's on a game is at Home. The others are there from the first. Each of the first
 * ten days opens something.
 */
export const openingDays: { readonly [Key in HomeButtonKey]?: number } = {
  // Nobody has an award before the first show, which ends the first day.
  recap: 2,
  tycoonGame: 2,
  deliveryGame: 3,
  fanSignGame: 4,
  hotSpring: 4,
  lunch: 5,
  parfait: 5,
  categorizeGame: 6,
  camping: 7,
  catchPobbi: 8,
  puzzle: 9,
  miniMart: 10,
};

export const LAST_OPENING = Math.max(...Object.values(openingDays));
