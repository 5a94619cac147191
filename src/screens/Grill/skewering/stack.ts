import type { GrillFood } from '../../../api/GrillFood';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import type { Size } from '../../../platform/contract';
import { sizeOf } from '../../../play/counter/Container';

/** Of a stick while it is filled. */
export const LENGTH = 0.35 * SCREEN_HEIGHT;
export const WIDTH = (LENGTH * 40) / 301;

/** From a stick's lower end to its first food, and what at least must stay free of it. */
const BASE = 0.09 * SCREEN_HEIGHT;
const LEAST_BASE = 0.069 * SCREEN_HEIGHT;

/** In hundredths of a food's height. */
const USUAL_OVERLAP = 25;
const FULL = 0.99 * LENGTH;

type Shape = Pick<GrillFood, 'size' | 'width' | 'height' | 'overlapAmount' | 'stickTopOffset'>;

export const sizeOnStick = ({ size, width, height }: Shape): Size =>
  sizeOf(size, width, height, LENGTH);

/** How much higher the next food begins. */
const stepOf = (food: Shape) =>
  sizeOnStick(food).height * (1 - (food.overlapAmount || USUAL_OVERLAP) / 100);

/** How high above the stick's lower end the middle of each food is. The lowest comes first. */
export const middlesOf = (foods: readonly Shape[], base = BASE): number[] => {
  let bottom = base;
  return foods.map((food) => {
    const middle = bottom + sizeOnStick(food).height / 2;
    bottom += stepOf(food);
    return middle;
  });
};

/** The food that fills it may reach beyond its tip. */
export const isFull = (foods: readonly Shape[]): boolean => {
  const top = foods.at(-1);
  return !!top && (middlesOf(foods).at(-1) ?? 0) + sizeOnStick(top).height / 2 >= FULL;
};

/**
 * Where the first food begins when a stick is ready: its topmost food comes to its own place below the tip,
 * as far as the handle stays free.
 */
export const finalBase = (foods: readonly Shape[]): number => {
  const top = foods.at(-1);
  if (top?.stickTopOffset === undefined) return BASE;
  const missing = LENGTH * (1 - top.stickTopOffset / 100) - (middlesOf(foods).at(-1) ?? 0);
  return Math.max(BASE + missing, LEAST_BASE);
};
