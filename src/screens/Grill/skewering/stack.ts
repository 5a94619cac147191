import type { GrillFood } from '../../../api/GrillFood';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import type { Size } from '../../../platform/contract';
import { foodSize, stackFoods, threadFoods } from '../../../play/grill/threadFoods';

/** Of a stick while it is filled. */
export const LENGTH = 0.35 * SCREEN_HEIGHT;
export const WIDTH = (LENGTH * 40) / 301;

const STICK = { height: LENGTH, baseGap: 0.09 * SCREEN_HEIGHT, minBaseGap: 0.069 * SCREEN_HEIGHT };
const FULL = 0.99 * LENGTH;

export const sizeOnStick = (food: GrillFood): Size => foodSize(food, LENGTH);

/** In the larder every food hides a part of the one above it. */
const overlapping = (food: GrillFood) => ({
  ...food,
  overlapAmount: food.overlapAmount || undefined,
});

/** How high above the stick's lower end the middle of each food is. Finished, they lie as on the fire. */
export const middlesOf = (foods: readonly GrillFood[], isFinished = false): number[] => {
  const bottoms = (isFinished ? threadFoods : stackFoods)(foods.map(overlapping), STICK);
  return foods.map((food, i) => (bottoms[i] ?? 0) + sizeOnStick(food).height / 2);
};

/** The food that fills it may reach beyond its tip. */
export const isFull = (foods: readonly GrillFood[]): boolean => {
  const top = foods.at(-1);
  return !!top && (middlesOf(foods).at(-1) ?? 0) + sizeOnStick(top).height / 2 >= FULL;
};
