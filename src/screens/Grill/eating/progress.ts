import type { GrillReward } from '../../../api/GrillAPI';
import type { GrillInfo, GrillLevel } from '../../../api/GrillInfo';
import * as climbing from '../../../play/show/gauge/climbing';
import type { GaugeEntity } from '../../../play/show/gauge/GaugeEntity';

export type Filling = climbing.Filling<GrillLevel>;

const reachedIn = ({ userGrillLevels }: GrillInfo): climbing.Reached[] =>
  userGrillLevels.map(({ grillLevelId, currentGauge, isUnlocked }) => ({
    levelId: grillLevelId,
    currentGauge,
    isUnlocked,
  }));

export const levelsToFill = (info: GrillInfo): Filling =>
  climbing.levelsToFill(info.grillLevels, reachedIn(info));

/** How far a show has brought the player. */
export interface Progress extends Omit<GrillReward, 'rouletteResult'> {
  climb: climbing.Climb<GrillLevel>;
}

type Gauge = Pick<GaugeEntity<GrillLevel>, 'level' | 'value' | 'filled'>;

export const progressOf = (filling: Filling, gauge: Gauge): Progress => {
  const climb = climbing.climbOf(filling, gauge);
  return {
    climb,
    acquiredGrillLevelIds: climb.enteredIds,
    currentGauge: climb.currentGauge,
    isLevelUp: climb.isLevelUp,
    isMaxLevel: climb.isMaxLevel,
    isFinalLevelUnlockedInFrontEnd: climb.isLastFilled,
    currentGrillLevelId: climb.fromId,
  };
};

/** The evening goes on: with the levels that were reached, and with recipes that are no news any more. */
export const afterShow = (
  grillInfo: GrillInfo,
  progress: Progress | null,
  uid: number,
): GrillInfo => {
  const known = grillInfo.grillRecipes.map((recipe) => ({
    ...recipe,
    userGrillRecipes: recipe.userGrillRecipes.map((one) => ({ ...one, id: Math.max(0, one.id) })),
  }));
  const evening = { ...grillInfo, grillRecipes: known };
  if (!progress) return evening;

  const { grillLevels, userGrillLevels } = grillInfo;
  const reached = climbing.reachedAfter(grillLevels, reachedIn(grillInfo), progress.climb);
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
