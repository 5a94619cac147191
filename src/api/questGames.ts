import type { QuestTaskArea } from './enums';
import type { HomeButtonKey } from './HomeButtonInfo';

/** Where a quest step can be done, by its area: in any of these games. */
export const QUEST_GAMES: { [Area in `${QuestTaskArea}`]?: readonly HomeButtonKey[] } = {
  convenienceStore: ['convenienceGame'],
  delivery: ['deliveryGame'],
  miniGame: ['fanSignGame', 'moleGame', 'tycoonGame', 'categorizeGame', 'catchPobbi', 'puzzle'],
  adventCalendar: ['adventCalendar2025'],
  hotSpring: ['hotSpring'],
  lunchTray: ['lunch'],
  parfait: ['parfait'],
};
