import type { QuestTaskArea } from '../src/api/enums';
import type { HomeButtonInfo } from '../src/api/HomeButtonInfo';

/**
 * What this version of the game can open. Add your feature here when its screens are registered:
 * Home draws a button for each entry, and quests send players only where there is something.
 */
export const homeButtons: HomeButtonInfo = {
  convenienceGame: { imagePath: '/content/store/home-button.png' },
  moleGame: { imagePath: '/content/mole-game/icon.png' },
};

export const questAreas: `${QuestTaskArea}`[] = [
  'setProfile',
  'glacette',
  'convenienceStore',
  'collab',
  'character',
  'background',
  'desk',
  'deskItem',
  'pet',
  'miniGame',
];
