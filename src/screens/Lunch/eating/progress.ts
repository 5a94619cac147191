import type { LunchInfo } from '../../../api/LunchInfo';
import type { LunchMenuLevel } from '../../../api/LunchMenu';
import type { GaugeEntity } from '../../../play/show/gauge/GaugeEntity';
import { LunchManager } from '../LunchManager';

/** The levels that a show can still fill, from the player's own on, and what that one has already. */
export const levelsToFill = ({ lunchMenuLevels, userLunchMenuLevel }: LunchInfo) => {
  const { currentGauge, lunchMenuLevel } = userLunchMenuLevel;
  const own = LunchManager.currentLunchMenuLevel ?? lunchMenuLevel;
  const isFull = currentGauge >= own.maxGauge;
  const levels = lunchMenuLevels
    .filter(({ level }) => (isFull ? level > own.level : level >= own.level))
    .sort((a, b) => a.level - b.level);
  return { levels, value: isFull ? 0 : currentGauge, isFull };
};

/** After a show: notes how far the player has come, for whoever chooses the next tray. */
export const noteProgress = (
  { levels, isFull }: ReturnType<typeof levelsToFill>,
  gauge: GaugeEntity<LunchMenuLevel>,
  { userLunchMenuLevel }: LunchInfo,
) => {
  const own = LunchManager.currentLunchMenuLevel ?? userLunchMenuLevel.lunchMenuLevel;
  const reached = gauge.level ?? levels.at(-1) ?? own;
  const numOfLevelUp = gauge.filled.length;
  const isMaxLevel = levels.length === 0;
  const isAutoLevelUp = isFull && !isMaxLevel;
  LunchManager.nextLunchMenuLevel = reached.id === own.id ? null : reached;
  LunchManager.currentGauge = isMaxLevel ? userLunchMenuLevel.currentGauge : gauge.value;
  LunchManager.isAutoLevelUp = isAutoLevelUp;
  LunchManager.isLevelUp = isAutoLevelUp || numOfLevelUp > 0;
  LunchManager.numOfLevelUp = numOfLevelUp;
  LunchManager.isMaxLevel = isMaxLevel;
  return { own, reached, unlocked: gauge.filled.flatMap(({ lunchMenus }) => lunchMenus) };
};
