import type { QuestTaskArea } from '../src/api/enums';
import type { HomeButtonInfo, HomeButtonKey } from '../src/api/HomeButtonInfo';
import type { Switch } from './core/switches';

/**
 * What this version of the game can open. Add your feature here when its screens are registered:
 * Home draws a button for each entry, and quests send players only where there is something.
 */
export const homeButtons: HomeButtonInfo = {
  deliveryGame: { imagePath: '/content/delivery/home-button.png' },
  convenienceGame: { imagePath: '/content/store/home-button.png' },
  lunch: {
    imagePath: '/content/lunch/home-button.png',
    loadingScreenImagePath: '/content/lunch/canteen.webp',
  },
  parfait: {
    imagePath: '/content/parfait/home-button.png',
    theme: 'normal',
    loadingScreenImagePath: '/content/parfait/rink.webp',
  },
  camping: {
    imagePath: '/content/grill/home-button.png',
    theme: 'night',
    loadingScreenImagePath: '/content/grill/arrival-camp.webp',
    loadingScreenPropImagePath: '/content/grill/arrival-fire.png',
  },
  miniMart: {
    imagePath: '/content/mart/home-button.png',
    loadingScreenDoorLeft: '/content/mart/door-left.webp',
    loadingScreenDoorRight: '/content/mart/door-right.webp',
  },
  recap: { imagePath: '/content/awards/home.png', pulseAnimation: true },
  christmasMarket2025: { imagePath: '/content/christmas/home.png', pulseAnimation: true },
  moleGame: { imagePath: '/content/mole-game/icon.png' },
  categorizeGame: { imagePath: '/content/doll-sorting/icon.png' },
  fanSignGame: { imagePath: '/content/fans/home.png' },
  tycoonGame: {
    imagePath: '/content/bakery/home.png',
    inactiveImagePath: '/content/bakery/home-resting.png',
  },
  hotSpring: { imagePath: '/content/spring/home-button.png' },
  puzzle: { imagePath: '/content/puzzle/home.png' },
  catchPobbi: { imagePath: '/content/photo/home.png' },
  adventCalendar2025: { imagePath: '/content/advent/icon.png', pulseAnimation: true },
};

/** Buttons that come and go: in these months, and while their switch is on. */
export const seasons: { [Key in HomeButtonKey]?: { months: number[]; onWith: Switch } } = {
  adventCalendar2025: { months: [12], onWith: 'adventCalendar' },
  recap: { months: [12], onWith: 'recap' },
  christmasMarket2025: { months: [12, 1], onWith: 'christmasMarket' },
};

export const questAreas: `${QuestTaskArea}`[] = [
  'setProfile',
  'glacette',
  'convenienceStore',
  'collab',
  'delivery',
  'lunchTray',
  'parfait',
  'character',
  'background',
  'desk',
  'deskItem',
  'pet',
  'miniGame',
  'hotSpring',
];
