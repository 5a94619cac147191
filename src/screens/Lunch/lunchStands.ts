import { LunchMenuStatus, type LunchStandType } from '../../api/enums';
import type { LunchInfo } from '../../api/LunchInfo';
import type { LunchMenuRecord, LunchStandRecord } from '../../api/LunchMenu';
import { getLangaugeLabel } from '../../i18n/getLangaugeLabel';
import { type Container, emptyStand, type Stand, sizeWithin } from '../../play/counter/Container';

/** How far the player has come. */
interface Progress {
  level: number;
  gauge: number;
}

const progressOf = ({ userLunchMenuLevel }: LunchInfo): Progress => ({
  level: userLunchMenuLevel.lunchMenuLevel.level,
  gauge: userLunchMenuLevel.currentGauge,
});

/** A level's menus open when its gauge is full: those of the player's own level are what is being earned. */
const stateOf = (
  { status, lunchMenuLevel }: Pick<LunchMenuRecord, 'status' | 'lunchMenuLevel'>,
  { level, gauge }: Progress,
): Container<unknown>['state'] => {
  if (status === LunchMenuStatus.COMING_SOON) return 'comingSoon';
  const isEarned = lunchMenuLevel.level === level && gauge >= lunchMenuLevel.maxGauge;
  return lunchMenuLevel.level < level || isEarned ? 'open' : 'locked';
};

export const nameOf = ({ name, lunchMenuTranslations }: LunchMenuRecord) =>
  getLangaugeLabel(name, lunchMenuTranslations);

const containerOf = (
  menu: LunchMenuRecord,
  unit: number,
  progress: Progress,
): Container<LunchMenuRecord> => ({
  id: menu.id,
  name: nameOf(menu),
  state: stateOf(menu, progress),
  pictures: {
    open: menu.containerImage,
    taken: menu.pickedContainerImage,
    locked: menu.lockedContainerImage,
    comingSoon: menu.comingSoonContainerImage,
  },
  left: (unit * menu.containerLeft) / 1000,
  bottom: (unit * menu.containerBottom) / 1000,
  ...sizeWithin(menu.containerSize, menu.containerWidth, menu.containerHeight, unit),
  helping: {
    picture: menu.fullScoopImage,
    emptied: menu.emptyScoopImage,
    ...sizeWithin(menu.scoopSize, menu.scoopWidth, menu.scoopHeight),
    takeSound: menu.scoopPickupSound,
    dropSound: menu.scoopDropSound,
  },
  food: menu,
});

const standOf = (stand: LunchStandRecord, progress: Progress): Stand<LunchMenuRecord> => {
  const empty = emptyStand(stand);
  return {
    ...empty,
    // Lower ones stand before those above them.
    containers: [...stand.lunchMenus]
      .sort((a, b) => b.containerBottom - a.containerBottom)
      .map((menu) => containerOf(menu, empty.height, progress)),
  };
};

/** The stands of this kind as the player finds them. */
export const standsOf = (info: LunchInfo, type: LunchStandType): Stand<LunchMenuRecord>[] =>
  info.lunchSchool.lunchStands
    .filter((stand) => stand.type === type)
    .map((stand) => standOf(stand, progressOf(info)));

/** What never stands anywhere, such as the dishes that two menus become together. */
export const menusOf = (info: LunchInfo, type: LunchStandType): readonly LunchMenuRecord[] =>
  info.lunchSchool.lunchStands.find((stand) => stand.type === type)?.lunchMenus ?? [];
