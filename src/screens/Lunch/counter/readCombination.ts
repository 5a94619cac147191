import type { LunchMenuRecord } from '../../../api/LunchMenu';

interface Combination {
  /** What a menu is made of: any two of them will do. */
  lunchMenuIds: number[];
  /** What a menu turns into at Christmas. */
  christmasMenuId?: number;
}

const read = new WeakMap<LunchMenuRecord, Combination>();

const parse = (text: string): Partial<Combination> | null => {
  try {
    return JSON.parse(text || '{}');
  } catch {
    return null;
  }
};

/** Read once for each menu, not with every move of a finger. A text that can't be read says nothing. */
export const readCombination = (menu: LunchMenuRecord): Combination => {
  const known = read.get(menu);
  if (known) return known;
  const given = parse(menu.combinationInfo);
  const combination = {
    ...given,
    lunchMenuIds: Array.isArray(given?.lunchMenuIds) ? given.lunchMenuIds : [],
  };
  read.set(menu, combination);
  return combination;
};
