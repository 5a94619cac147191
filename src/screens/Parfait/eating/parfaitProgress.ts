import type { ParfaitInfo, ParfaitLevel } from '../../../api/ParfaitInfo';
import * as climbing from '../../../play/show/gauge/climbing';

const reachedIn = ({ userParfaitLevels }: ParfaitInfo): climbing.Reached[] =>
  userParfaitLevels.map(({ parfaitLevelId, currentGauge, isUnlocked }) => ({
    levelId: parfaitLevelId,
    currentGauge,
    isUnlocked,
  }));

export const levelsToFill = (info: ParfaitInfo): climbing.Filling<ParfaitLevel> => ({
  ...climbing.levelsToFill(info.parfaitLevels, reachedIn(info)),
  // The first level is full from the start, and every show enters the next one.
  isFirst: info.userParfaitLevels.length <= 1,
});

/** The record for the next parfait, with the levels that were reached. */
export const afterShow = (
  info: ParfaitInfo,
  climb: climbing.Climb<ParfaitLevel>,
  uid: number,
): ParfaitInfo => ({
  ...info,
  userParfaitLevels: climbing
    .reachedAfter(info.parfaitLevels, reachedIn(info), climb)
    .flatMap(({ levelId, ...gauge }) => {
      const parfaitLevel = info.parfaitLevels.find(({ id }) => id === levelId);
      return parfaitLevel
        ? { id: levelId, uid, parfaitLevelId: levelId, parfaitLevel, ...gauge }
        : [];
    }),
});
