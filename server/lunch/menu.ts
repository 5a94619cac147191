import { LunchMenuStatus, LunchMenuType } from '../../src/api/enums';
import type { LunchMenuRecord } from '../../src/api/LunchMenu';
import { translations } from '../core/words';
import type { Dish } from './foods';
import { levelOf } from './levels';

/** The id is saved with players: never give it to another menu. */
export type Name = [id: number, picture: string, en: string, ko: string];

interface Menu extends Partial<LunchMenuRecord> {
  level: number;
  rewardAmount: number;
  foods: Dish[];
}

/** A menu with all that its kind says of it. What isn't said is empty, as for menus that stand nowhere. */
export const menuRecord = (
  [id, , en, ko]: Name,
  { level, foods, ...own }: Menu,
): LunchMenuRecord => ({
  id,
  name: en,
  lunchMenuTranslations: translations({ en, ko }, 'name'),
  type: LunchMenuType.Default,
  status: LunchMenuStatus.ON,
  lunchMenuLevelId: level,
  lunchMenuLevel: levelOf(level),
  containerImage: '',
  lockedContainerImage: '',
  comingSoonContainerImage: '',
  pickedContainerImage: '',
  containerSize: 0,
  containerBottom: 0,
  containerLeft: 0,
  containerWidth: 1,
  containerHeight: 1,
  fullScoopImage: '',
  emptyScoopImage: '',
  scoopPickupSound: '',
  scoopDropSound: '',
  combinationInfo: '',
  gaugeAmount: 8,
  gaugeRange: 4,
  afterEatingEffect: '',
  ...own,
  lunchFoods: foods.map((food, i) => ({ ...food, id: 10 * id + i, lunchMenuId: id })),
});
