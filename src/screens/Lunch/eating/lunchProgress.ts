import type { LunchInfo } from '../../../api/LunchInfo';
import type { LunchMenuLevel } from '../../../api/LunchMenu';
import * as climbing from '../../../play/show/gauge/climbing';

export type Filling = climbing.Filling<LunchMenuLevel>;

/** The record names the player's own level only. All below it are full. */
const reachedIn = ({ lunchMenuLevels, userLunchMenuLevel }: LunchInfo): climbing.Reached[] => {
  const { lunchMenuLevelId, currentGauge, lunchMenuLevel: own } = userLunchMenuLevel;
  return [
    ...lunchMenuLevels
      .filter(({ level }) => level < own.level)
      .map(({ id, maxGauge }) => ({ levelId: id, currentGauge: maxGauge, isUnlocked: true })),
    { levelId: lunchMenuLevelId, currentGauge, isUnlocked: currentGauge >= own.maxGauge },
  ];
};

export const levelsToFill = (info: LunchInfo): Filling =>
  climbing.levelsToFill(info.lunchMenuLevels, reachedIn(info));

/** The record for the next tray, with the level that was reached. */
export const afterShow = (
  info: LunchInfo,
  { enteredIds, fromId, currentGauge }: climbing.Climb<LunchMenuLevel>,
): LunchInfo => {
  const { lunchMenuLevels, userLunchMenuLevel: before } = info;
  const lunchMenuLevelId = enteredIds.at(-1) ?? fromId;
  const lunchMenuLevel =
    lunchMenuLevels.find(({ id }) => id === lunchMenuLevelId) ?? before.lunchMenuLevel;
  return {
    ...info,
    userLunchMenuLevel: { ...before, lunchMenuLevelId, currentGauge, lunchMenuLevel },
  };
};
