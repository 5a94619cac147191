import type { HomeButtonInfo, HomeButtonKey } from '../src/api/HomeButtonInfo';
import type { Switch } from './core/switches';

/**
 * What this version of the game can open. Add your feature here when its screens are registered:
 * Home draws a button for each entry.
 */
export const homeButtons: HomeButtonInfo = {
  deliveryGame: { imagePath: '/content/delivery/home-button.webp' },
  convenienceGame: { imagePath: '/content/store/home-button.webp' },
  lunch: {
    imagePath: '/content/lunch/home-button.webp',
    loadingScreenImagePath: '/content/lunch/canteen.webp',
  },
  parfait: {
    imagePath: '/content/parfait/home-button.webp',
    theme: 'normal',
    loadingScreenImagePath: '/content/parfait/rink.webp',
  },
  camping: {
    imagePath: '/content/grill/home-button.webp',
    theme: 'night',
    loadingScreenImagePath: '/content/grill/arrival-camp.webp',
    loadingScreenPropImagePath: '/content/grill/arrival-fire.webp',
  },
  miniMart: {
    imagePath: '/content/mart/home-button.webp',
    loadingScreenDoorLeft: '/content/mart/door-left.webp',
    loadingScreenDoorRight: '/content/mart/door-right.webp',
  },
  recap: { imagePath: '/content/awards/home.webp', pulseAnimation: true },
  christmasMarket2025: { imagePath: '/content/christmas/home.webp', pulseAnimation: true },
  moleGame: { imagePath: '/content/mole-game/icon.webp' },
  categorizeGame: { imagePath: '/content/doll-sorting/icon.webp' },
  fanSignGame: { imagePath: '/content/fans/home.webp' },
  tycoonGame: {
    imagePath: '/content/bakery/home.webp',
    inactiveImagePath: '/content/bakery/home-resting.webp',
  },
  hotSpring: { imagePath: '/content/spring/home-button.webp' },
  puzzle: { imagePath: '/content/puzzle/home.webp' },
  catchPobbi: { imagePath: '/content/photo/home.webp' },
  adventCalendar2025: { imagePath: '/content/advent/icon.webp', pulseAnimation: true },
};

/** Buttons that come and go: in these months, and while their switch is on. */
export const seasons: { [Key in HomeButtonKey]?: { months: number[]; onWith: Switch } } = {
  adventCalendar2025: { months: [12], onWith: 'adventCalendar' },
  recap: { months: [12], onWith: 'recap' },
  christmasMarket2025: { months: [12, 1], onWith: 'christmasMarket' },
};
