import type { ParfaitInfo, ParfaitLevel } from '../../../api/ParfaitInfo';
import { type Climb, type Reached, reachedAfter } from '../../../play/show/gauge/climbing';

export const reachedIn = ({ userParfaitLevels }: ParfaitInfo): Reached[] =>
  userParfaitLevels.map(({ parfaitLevelId, currentGauge, isUnlocked }) => ({
    levelId: parfaitLevelId,
    currentGauge,
    isUnlocked,
  }));

/** The record for the next parfait, with the levels that were reached. */
export const afterShow = (
  info: ParfaitInfo,
  climb: Climb<ParfaitLevel>,
  uid: number,
): ParfaitInfo => ({
  ...info,
  userParfaitLevels: reachedAfter(info.parfaitLevels, reachedIn(info), climb).flatMap(
    ({ levelId, ...gauge }) => {
      const parfaitLevel = info.parfaitLevels.find(({ id }) => id === levelId);
      return parfaitLevel
        ? { id: levelId, uid, parfaitLevelId: levelId, parfaitLevel, ...gauge }
        : [];
    },
  ),
});
