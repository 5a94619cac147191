import type { MiniMartFood, MiniMartRecipe } from '../../../api/MiniMartInfo';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import type { Point } from '../../../platform/contract';
import type { Box } from '../../../play/counter/placeUnder';
import { BASKET_HORIZONTAL_SPLIT } from './basketLayout';

/** A hollow of the basket as a held food finds it. */
export interface Hollow extends Point {
  /** Null of an empty one. */
  food: MiniMartFood | null;
  /** Its food is just being taken out: it is neither empty nor a partner. */
  isLeaving?: boolean;
}

/** What a held food would do if it were let go now. */
export type Aim =
  | { kind: 'place'; index: number }
  | { kind: 'mix'; index: number; recipe: MiniMartRecipe }
  | { kind: 'nothing' };

/** A partner has to be nearer than this. */
const COMBO_SLOT_DETECTION_DISTANCE = 0.07 * SCREEN_HEIGHT;
/** Unless there is an empty hollow that is as near as this. */
const EMPTY_SLOT_PRIORITY_DISTANCE = 0.01 * SCREEN_HEIGHT;

/** The middle of the basket catches more than its rim. */
const catches = (basket: Box, held: Box) =>
  Math.abs(held.x - basket.x - basket.width / 2) < 0.45 * basket.width + held.width / 2 &&
  held.y + held.height / 2 > basket.y + 0.1 * basket.height &&
  held.y - held.height / 2 < basket.y + 0.95 * basket.height;

/**
 * Null away from the basket. `held` has its centre, the basket its upper left corner. Of equally near
 * hollows the first is taken.
 */
export const aimAt = (
  hollows: readonly Hollow[],
  basket: Box,
  held: Box,
  mix: (food: MiniMartFood) => MiniMartRecipe | undefined,
): Aim | null => {
  if (!catches(basket, held)) return null;
  const split = basket.y + BASKET_HORIZONTAL_SPLIT * basket.height;
  const near = hollows
    .map((hollow, index) => ({
      index,
      ...hollow,
      distance: Math.hypot(hollow.x - held.x, hollow.y - held.y),
    }))
    .filter(({ y, isLeaving }) => !isLeaving && y > split === held.y > split)
    .sort((a, b) => a.distance - b.distance);
  const empty = near.find(({ food }) => !food);
  if (empty && empty.distance < EMPTY_SLOT_PRIORITY_DISTANCE)
    return { kind: 'place', index: empty.index };
  for (const { food, index, distance } of near) {
    const recipe = food && distance < COMBO_SLOT_DETECTION_DISTANCE && mix(food);
    if (recipe) return { kind: 'mix', index, recipe };
  }
  return empty ? { kind: 'place', index: empty.index } : { kind: 'nothing' };
};
