import type { LunchMenuLevel } from '../../src/api/LunchMenu';
import { memory } from '../core/player';
import { FIRST_LEVEL, levels } from './levels';
import { school } from './school';

/** How far a player's canteen has come. */
export const lunchOf = memory(
  'lunch',
  () => ({
    level: FIRST_LEVEL,
    /** Filled in that level. */
    gauge: 0,
    /** Ids of the recipes that were found. */
    recipes: [] as number[],
  }),
  ({ level }) => menuLevels.some(({ id }) => id === level),
);

const menus = school.lunchStands.flatMap(({ lunchMenus }) => lunchMenus);

/** The levels to fill, with what each of them brings. Combinations and treats come by themselves. */
export const menuLevels: LunchMenuLevel[] = levels
  .filter(({ level }) => level >= FIRST_LEVEL)
  .map((level) => ({
    ...level,
    lunchMenus: menus.filter(
      ({ lunchMenuLevelId, containerImage }) => lunchMenuLevelId === level.id && containerImage,
    ),
  }));
