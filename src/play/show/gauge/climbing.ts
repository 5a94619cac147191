import type { GaugeEntity, GaugeLevel } from './GaugeEntity';

export interface Rung extends GaugeLevel {
  id: number;
  /** They are filled in this order. */
  level: number;
}

/** A level that a player has come to. */
export interface Reached {
  levelId: number;
  currentGauge: number;
  isUnlocked: boolean;
}

/** What a show begins with: the levels that it can still fill, and what the first of them has. */
export interface Filling<Level extends Rung> {
  levels: Level[];
  value: number;
  /** Where the player stands. */
  own: Reached | null;
  /** Nothing has ever been eaten here. */
  isFirst: boolean;
}

/** How far a show has brought the player. */
export interface Climb<Level extends Rung> {
  /** Full since this show, in their order. */
  filled: readonly Level[];
  /** Begun in this show. */
  enteredIds: number[];
  /** Filled in the last of them. */
  currentGauge: number;
  isLevelUp: boolean;
  /** There was nothing left to fill. */
  isMaxLevel: boolean;
  isLastFilled: boolean;
  /** Where the player stood before. */
  fromId: number;
}

export const levelsToFill = <Level extends Rung>(
  levels: readonly Level[],
  reached: readonly Reached[],
): Filling<Level> => {
  const own = reached.at(-1) ?? null;
  const isKnown = ({ id }: Level) => reached.some(({ levelId }) => levelId === id);
  const ahead = levels.filter((level) => !isKnown(level)).sort((a, b) => a.level - b.level);
  const current = levels.filter(({ id }) => id === own?.levelId && !own.isUnlocked);
  return {
    levels: [...current, ...ahead],
    value: own?.isUnlocked ? 0 : (own?.currentGauge ?? 0),
    own,
    isFirst: reached.every(({ currentGauge }) => currentGauge === 0),
  };
};

export const climbOf = <Level extends Rung>(
  { levels, own }: Filling<Level>,
  { level, value, filled }: Pick<GaugeEntity<Level>, 'level' | 'value' | 'filled'>,
): Climb<Level> => {
  const last = level ?? levels.at(-1);
  const isMaxLevel = levels.length === 0;
  const entered = levels.filter(
    (one) => one.id !== own?.levelId && last && one.level <= last.level,
  );
  return {
    filled,
    enteredIds: entered.map(({ id }) => id),
    currentGauge: isMaxLevel ? (own?.currentGauge ?? 0) : value,
    isLevelUp: entered.length > 0 || filled.length > 0,
    isMaxLevel,
    isLastFilled: !isMaxLevel && level === null,
    fromId: own?.levelId ?? levels[0]?.id ?? 0,
  };
};

/** The levels that the player has come to since. */
export const reachedAfter = <Level extends Rung>(
  levels: readonly Level[],
  reached: readonly Reached[],
  { filled, enteredIds, currentGauge, fromId }: Climb<Level>,
): Reached[] => {
  const last = enteredIds.at(-1) ?? fromId;
  const isFull = (id: number) => filled.some((level) => level.id === id);
  const gaugeOf = (id: number) =>
    id === last ? currentGauge : (levels.find((level) => level.id === id)?.maxGauge ?? 0);
  return [
    ...reached.map((one) =>
      one.levelId === fromId
        ? { ...one, currentGauge: gaugeOf(fromId), isUnlocked: one.isUnlocked || isFull(fromId) }
        : one,
    ),
    ...enteredIds.map((levelId) => ({
      levelId,
      currentGauge: gaugeOf(levelId),
      isUnlocked: isFull(levelId),
    })),
  ];
};
