import type { AdPlacement, AdProbabilities } from '../../src/api/AdProbabilities';

/** How often an interstitial comes between two steps. */
const USUALLY = 0.2;
/** One visit of the market passes all three. */
const MARKET = 0.15;
/** One live show passes all five: every second show has an ad then. */
const SHOW = 0.12;

const probabilities: Record<AdPlacement, number> = {
  home: SHOW,
  kitchen: SHOW,
  sugar: SHOW,
  eating: SHOW,
  delivery: USUALLY,
  chat: SHOW,
  convenienceCheckout: USUALLY,
  convenienceStand: USUALLY,
  conceptStoreStand: USUALLY,
  conceptPackage: USUALLY,
  conceptEnd: USUALLY,
  conceptLuckyDraw: USUALLY,
  fanSignGame: USUALLY,
  halloweenStoreStand: USUALLY,
  halloweenAfterDoor: USUALLY,
  halloweenEatingEnd: USUALLY,
  moleGameEnd: USUALLY,
  christmasMarketStand: MARKET,
  christmasMarketAfterGift: MARKET,
  christmasMarketEatingEnd: MARKET,
  hotSpringTrain: USUALLY,
  hotSpringBasket: USUALLY,
  deliveryEnd: USUALLY,
  collabEating: USUALLY,
  collabKitchen: USUALLY,
  collabSugar: USUALLY,
  lunchScoop: USUALLY,
  lunchBeverage: USUALLY,
  lunchEnd: USUALLY,
  parfaitDecorator: USUALLY,
  parfaitEnd: USUALLY,
  parfaitWhippedCream: USUALLY,
  megaMartScoop: USUALLY,
  megaMartEnd: USUALLY,
  puzzleEating: USUALLY,
  puzzleEatingEnd: USUALLY,
  witchPotBeforeSummon: USUALLY,
  witchPotEnd: USUALLY,
  grillSkewingEnd: USUALLY,
  grillRoastingEnd: USUALLY,
  grillEatingEnd: USUALLY,
  catchPobbi: USUALLY,
  miniMartStand: USUALLY,
  miniMartCheckout: USUALLY,
  miniMartEating: USUALLY,
};

/** On the first day nothing comes between the steps. */
export const adProbabilities = (day: number, isSkipAd: boolean): AdProbabilities => ({
  ...(day > 1 && probabilities),
  isSkipAd,
});
