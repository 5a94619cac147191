import type { LunchLevelInfo } from '../../../api/LunchMenu';

interface Played {
  /** The level that the player is in by now. */
  level: Pick<LunchLevelInfo, 'rainbowUnlockedProb' | 'rainbowInProgressProb'>;
  hasUnlocked: boolean;
  /** There was nothing left to fill. */
  isMaxLevel: boolean;
  maxLevelRainbowProb: number;
}

/** What follows a show. New menus want to be seen, and a rainbow tray may tempt anybody. */
export const nextTray = (
  { level, hasUnlocked, isMaxLevel, maxLevelRainbowProb }: Played,
  luck: number,
): 'tray' | 'rainbow tray' | 'home' => {
  if (hasUnlocked) return luck <= level.rainbowUnlockedProb ? 'rainbow tray' : 'tray';
  const chance = isMaxLevel ? maxLevelRainbowProb : level.rainbowInProgressProb;
  return luck <= chance ? 'rainbow tray' : 'home';
};
