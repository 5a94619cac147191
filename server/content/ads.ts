import type { AdPlacement, AdProbabilities } from '../../src/api/records';

/** How often an interstitial comes between two steps. */
const USUALLY = 0.2;
/** One visit of the market passes all three. */
const MARKET = 0.15;

const probabilities: Record<AdPlacement, number> = {
  home: USUALLY,
  kitchen: USUALLY,
  sugar: USUALLY,
  eating: USUALLY,
  delivery: USUALLY,
  chat: USUALLY,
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

export const adProbabilities = (isSkipAd: boolean): AdProbabilities => ({
  ...probabilities,
  isSkipAd,
});
