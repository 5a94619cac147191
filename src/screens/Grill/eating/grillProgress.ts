import type { GrillReward } from '../../../api/GrillAPI';
import type { GrillInfo, GrillLevel } from '../../../api/GrillInfo';
import * as climbing from '../../../play/show/gauge/climbing';

export type Climb = climbing.Climb<GrillLevel>;

const reachedIn = ({ userGrillLevels }: GrillInfo): climbing.Reached[] =>
  userGrillLevels.map(({ grillLevelId, currentGauge, isUnlocked }) => ({
    levelId: grillLevelId,
    currentGauge,
    isUnlocked,
  }));

export const levelsToFill = (info: GrillInfo): climbing.Filling<GrillLevel> =>
  climbing.levelsToFill(info.grillLevels, reachedIn(info));

/** What the server is told of a show when its roulette gives this. */
export const rewardFor = (climb: Climb, rouletteResult: number): GrillReward => ({
  acquiredGrillLevelIds: climb.enteredIds,
  currentGauge: climb.currentGauge,
  isLevelUp: climb.isLevelUp,
  isMaxLevel: climb.isMaxLevel,
  isFinalLevelUnlockedInFrontEnd: climb.isLastFilled,
  currentGrillLevelId: climb.fromId,
  rouletteResult,
});

/** The evening goes on: with the levels that were reached, and with recipes that are no news any more. */
export const afterShow = (grillInfo: GrillInfo, climb: Climb | null, uid: number): GrillInfo => {
  const known = grillInfo.grillRecipes.map((recipe) => ({
    ...recipe,
    userGrillRecipes: recipe.userGrillRecipes.map((one) => ({ ...one, id: Math.max(0, one.id) })),
  }));
  const evening = { ...grillInfo, grillRecipes: known };
  if (!climb) return evening;

  const { grillLevels, userGrillLevels } = grillInfo;
  const reached = climbing.reachedAfter(grillLevels, reachedIn(grillInfo), climb);
  return {
    ...evening,
    userGrillLevels: reached.flatMap(({ levelId, ...gauge }) => {
      const before = userGrillLevels.find((one) => one.grillLevelId === levelId);
      const grillLevel = grillLevels.find(({ id }) => id === levelId);
      if (before) return { ...before, ...gauge };
      return grillLevel ? { id: 0, uid, grillLevelId: levelId, grillLevel, ...gauge } : [];
    }),
  };
};
