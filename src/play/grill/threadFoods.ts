import type { GrillFood } from '../../api/GrillFood';
import type { Point, Size } from '../../platform/contract';

/** What is put on a stick. */
export type Threadable = Pick<GrillFood, 'size' | 'width' | 'height'> &
  Partial<Pick<GrillFood, 'overlapAmount' | 'stickTopOffset'>>;

/** How foods lie on a stick. Lengths are measured from its lower end. */
export interface StickMeasures {
  height: number;
  /** Below the lowest food, and how little of that may be left when the foods are moved down. */
  baseGap: number;
  minBaseGap: number;
  /** Where the topmost food's centre lies, in hundredths from the tip, if its record has no say in it. */
  topOffset?: number;
}

/** Where a stick lies on the stage: its middle, its size beside its own, and its turn in degrees. */
export interface Pose extends Point {
  scale: number;
  rotation: number;
}

/** Hidden by the food above, in hundredths, of foods that don't say so. */
const DEFAULT_OVERLAP = 25;

const isNumber = (value: unknown): value is number => Number.isFinite(value);

export const foodSize = ({ size, width, height }: Threadable, stickHeight: number): Size => {
  const length = ((isNumber(size) ? size : 1000) / 1000) * stickHeight;
  const ratio = width > 0 && height > 0 ? width / height : 1;
  return { width: length * ratio, height: length };
};

/** The lower edge of each food, from the bottom up, as one after the other is put on. */
export const stackFoods = (
  foods: readonly Threadable[],
  { height, baseGap }: Pick<StickMeasures, 'height' | 'baseGap'>,
): number[] => {
  let bottom = baseGap;
  return foods.map((food) => {
    const own = bottom;
    bottom += foodSize(food, height).height * (1 - (food.overlapAmount ?? DEFAULT_OVERLAP) / 100);
    return own;
  });
};

/**
 * The lower edge of each food, from the bottom up. The topmost one sits where its record wants it, unless
 * the lowest one would then slip off its place.
 */
export const threadFoods = (foods: readonly Threadable[], measures: StickMeasures): number[] => {
  const bottoms = stackFoods(foods, measures);
  const { height, baseGap, minBaseGap } = measures;
  const top = foods.at(-1);
  const topOffset = measures.topOffset ?? top?.stickTopOffset;
  if (!top || !isNumber(topOffset)) return bottoms;
  const centre = (bottoms.at(-1) ?? 0) + foodSize(top, height).height / 2;
  const wanted = height * (1 - topOffset / 100) - centre;
  const shift = Math.max(wanted, Math.min(0, minBaseGap - baseGap));
  return bottoms.map((bottom) => bottom + shift);
};

/** The point of the stage that lies so far `up` from the stick's lower end and `aside` from its axis. */
export const pointOnStick = (
  { x, y, scale, rotation }: Pose,
  height: number,
  up: number,
  aside = 0,
): Point => {
  const turn = (rotation * Math.PI) / 180;
  const along = (up - height / 2) * scale;
  const across = aside * scale;
  return {
    x: x + Math.sin(turn) * along + Math.cos(turn) * across,
    y: y - Math.cos(turn) * along + Math.sin(turn) * across,
  };
};
