import { memory } from '../core/player';
import { levels } from './levels';

/** How far a player's café has come. What is for the first level is there from the start. */
export const cafeOf = memory('parfait', () => ({
  level: 1,
  /** Filled in that level. */
  gauge: 0,
  isComplete: true,
  /** Ids of the recipes that were found. */
  recipes: [] as number[],
}));

export type Progress = Omit<ReturnType<typeof cafeOf>, 'recipes'>;

export const isOpen = (levelId: number, { level, isComplete }: Progress): boolean =>
  levels.some(
    (one) => one.id === levelId && (one.level < level || (one.level === level && isComplete)),
  );

/** All points from the first level on. */
export const pointsAt = ({ level, gauge, isComplete }: Progress): number =>
  levels
    .filter((one) => one.level < level || (one.level === level && isComplete))
    .reduce((sum, { maxGauge }) => sum + maxGauge, isComplete ? 0 : gauge);
