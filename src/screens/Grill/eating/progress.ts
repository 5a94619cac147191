import type { GrillReward } from '../../../api/GrillAPI';
import type { GrillInfo, GrillLevel, UserGrillLevel } from '../../../api/GrillInfo';
import type { GaugeEntity } from '../../../play/show/gauge/GaugeEntity';

/** What a show begins with: the levels that it can still fill, and what the first of them has. */
export interface Filling {
  levels: GrillLevel[];
  value: number;
  /** Where the player stands. */
  own: UserGrillLevel | null;
}

const byLevel = (a: GrillLevel, b: GrillLevel) => a.level - b.level;

export const levelsToFill = ({ grillLevels, userGrillLevels }: GrillInfo): Filling => {
  const own = userGrillLevels.at(-1) ?? null;
  const isKnown = ({ id }: GrillLevel) => userGrillLevels.some((one) => one.grillLevelId === id);
  const ahead = grillLevels.filter((level) => !isKnown(level)).sort(byLevel);
  const current = grillLevels.filter(({ id }) => id === own?.grillLevelId && !own.isUnlocked);
  return {
    levels: [...current, ...ahead],
    value: own?.isUnlocked ? 0 : (own?.currentGauge ?? 0),
    own,
  };
};

/** How far a show has brought the player. */
export interface Progress extends Omit<GrillReward, 'rouletteResult'> {
  /** Full since this show, in their order. */
  filled: readonly GrillLevel[];
}

type Gauge = Pick<GaugeEntity<GrillLevel>, 'level' | 'value' | 'filled'>;

export const progressOf = ({ levels, own }: Filling, { level, value, filled }: Gauge): Progress => {
  const reached = level ?? levels.at(-1);
  const isMaxLevel = levels.length === 0;
  const entered = levels.filter(
    ({ id, ...one }) => id !== own?.grillLevelId && reached && one.level <= reached.level,
  );
  return {
    filled,
    acquiredGrillLevelIds: entered.map(({ id }) => id),
    currentGauge: isMaxLevel ? (own?.currentGauge ?? 0) : value,
    isLevelUp: entered.length > 0 || filled.length > 0,
    isMaxLevel,
    isFinalLevelUnlockedInFrontEnd: !isMaxLevel && level === null,
    currentGrillLevelId: own?.grillLevelId ?? levels[0]?.id ?? 0,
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

  const { acquiredGrillLevelIds, currentGauge, filled } = progress;
  const last = acquiredGrillLevelIds.at(-1) ?? progress.currentGrillLevelId;
  const isFull = (id: number) => filled.some((level) => level.id === id);
  const gaugeOf = ({ id, maxGauge }: GrillLevel) => (id === last ? currentGauge : maxGauge);
  const levelOf = (id: number) => grillInfo.grillLevels.find((level) => level.id === id);
  const userGrillLevels = grillInfo.userGrillLevels.map((one) => {
    const level = levelOf(one.grillLevelId);
    if (!level || level.id !== progress.currentGrillLevelId) return one;
    return { ...one, currentGauge: gaugeOf(level), isUnlocked: one.isUnlocked || isFull(level.id) };
  });
  const added = acquiredGrillLevelIds.flatMap((id) => {
    const grillLevel = levelOf(id);
    if (!grillLevel) return [];
    const currentGauge = gaugeOf(grillLevel);
    return [{ id: 0, uid, grillLevelId: id, currentGauge, isUnlocked: isFull(id), grillLevel }];
  });
  return { ...evening, userGrillLevels: [...userGrillLevels, ...added] };
};
