import type { LunchFoodSlotType } from '../../../api/enums';
import type { LunchFood, LunchMenuRecord } from '../../../api/LunchMenu';
import { listOf } from '../../../play/table/EdibleFood';
import { readCombination } from './readCombination';

/** What lies in a place of the tray: so many of its pictures high. */
export interface Serving {
  menu: LunchMenuRecord;
  food: LunchFood;
  stage: number;
  /** What was scooped: at Christmas it may have dressed up, but it still combines as itself. */
  scooped?: LunchMenuRecord;
}

/** What becomes of menus that meet. */
export interface Kitchen {
  combinations: readonly LunchMenuRecord[];
  christmas: readonly LunchMenuRecord[];
}

export type Outcome =
  /** The place stays as it is. */
  | { kind: 'refused' }
  | {
      kind: 'served';
      serving: Serving;
      /** Two menus become something else here, or there is more of what they have become. */
      mix: 'new' | 'more' | null;
    };

/** The pictures of a food, from the empty place to the full one. */
export const stagesOf = ({ foodBoxImage }: LunchFood): string[] => listOf(foodBoxImage).reverse();

const foodFor = (menu: LunchMenuRecord | undefined, slot: LunchFoodSlotType) =>
  menu?.lunchFoods.find(({ slotType, foodBoxImage }) => slotType === slot && foodBoxImage);

/** What the carried menu becomes with the one that lies there, or is already. */
const combinationOf = (
  carried: LunchMenuRecord,
  lying: LunchMenuRecord | undefined,
  combinations: readonly LunchMenuRecord[],
) =>
  lying &&
  combinations.find((combination) => {
    const { lunchMenuIds } = readCombination(combination);
    if (!lunchMenuIds.includes(carried.id)) return false;
    const others = lunchMenuIds.filter((id) => id !== carried.id);
    return others.includes(lying.id) || combination.id === lying.id;
  });

/** As long as there is room for another scoop. */
const serveMore = (
  lying: Serving | null,
  dish: Omit<Serving, 'stage'>,
  mix: 'more' | null,
): Outcome => {
  const stage = (lying?.stage ?? 0) + dish.food.numOfBites;
  if (stage >= stagesOf(dish.food).length) return { kind: 'refused' };
  return { kind: 'served', serving: { ...dish, stage }, mix };
};

/** The scoops that lie there become scoops of the new dish. The one in the hand only changes them. */
const mix = (lying: Serving, menu: LunchMenuRecord, food: LunchFood): Outcome => {
  const scoops = Math.ceil(lying.stage / (lying.food.numOfBites || 1));
  const stage = Math.min(scoops * food.numOfBites, stagesOf(food).length - 1);
  return { kind: 'served', serving: { menu, food, stage }, mix: 'new' };
};

/**
 * What a scoop does to a place of the tray. The hint under the scoop and the drop both ask here. Null when
 * the menu has nothing for a place of this size.
 */
export const dropOn = (
  lying: Serving | null,
  carried: LunchMenuRecord,
  slot: LunchFoodSlotType,
  { combinations, christmas }: Kitchen,
): Outcome | null => {
  const combination = combinationOf(carried, lying?.scooped ?? lying?.menu, combinations);
  const combined = foodFor(combination, slot);
  if (lying && combination && combined) {
    return combination.id === lying.menu.id
      ? serveMore(lying, { menu: combination, food: combined }, 'more')
      : mix(lying, combination, combined);
  }
  const variant = christmas.find(({ id }) => id === readCombination(carried).christmasMenuId);
  const menu = variant && foodFor(variant, slot) ? variant : carried;
  const food = foodFor(menu, slot);
  if (!food) return null;
  const isOther = lying !== null && lying.food.id !== food.id;
  return isOther ? { kind: 'refused' } : serveMore(lying, { menu, food, scooped: carried }, null);
};
