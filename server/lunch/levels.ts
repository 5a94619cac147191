import type { LunchLevelInfo } from '../../src/api/LunchMenu';
import { file } from './foods';

/** What has to be eaten for each level, from 0: those menus are open from the start. */
const GAUGES = [0, 100, 200, 300, 400, 500];

/** By level, which is also their id. */
export const levels: readonly LunchLevelInfo[] = GAUGES.map((maxGauge, level) => ({
  id: level,
  level,
  maxGauge,
  iconImage: file(`level-${Math.max(1, level)}`),
  // Nobody's first tray is a rainbow tray: it would unlock everything before it was understood.
  rainbowInitialProb: level < 2 ? 0 : 0.25,
  rainbowUnlockedProb: 0.35,
  rainbowInProgressProb: 0.5,
  rainbowGaugeAmountMultiplier: 1.5,
  rainbowGaugeRangeMultiplier: 1.5,
}));

export const FIRST_LEVEL = 1;

export const levelOf = (level: number): LunchLevelInfo => {
  const found = levels[level];
  if (!found) throw new RangeError(`No lunch level ${level}`);
  return found;
};
