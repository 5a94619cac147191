import type { AdPlacement } from '../api/AdProbabilities';

/** How often each show has been played: the device's counters, by what reports call them. */
export const PLAY_COUNTS = {
  glacetteCount: 'glacette_play_count',
  deliveryCount: 'delivery_play_count',
  convenienceCount: 'convenience_play_count',
  conceptStoreCount: 'concept_store_play_count',
} as const;

export type Counter = keyof typeof PLAY_COUNTS;

const SHOWS: readonly Counter[] = ['glacetteCount', 'deliveryCount', 'convenienceCount'];
const ALL: readonly Counter[] = [...SHOWS, 'conceptStoreCount'];
const NONE: readonly Counter[] = [];

interface Place {
  /** An ad between two steps comes as often as the server wants it here. One for a reward has none. */
  chance?: AdPlacement | 'always';
  /** Under which names reports know the place. */
  env: string;
  unit: string;
  /** The same as `unit` unless it is said. */
  label?: string;
  /** "forced" between two steps and "rewarded" for a reward, unless the place has its own word. */
  type?: string;
  /** What the roulette's gain is reported as, where that isn't `env`. */
  action?: string;
  /** Which are told. All of them unless it is said. */
  counters?: readonly Counter[];
  /** Without the country of the player. */
  omitCountry?: boolean;
}

/** Every place in the game that may show an ad. The services know them by these words, misspelt or not. */
const PLACES = {
  // The skewer show, alone and with a guest
  kitchenEntry: {
    chance: 'home',
    env: 'glacette',
    unit: 'enter_kitchen_interstitial',
    counters: SHOWS,
    omitCountry: true,
  },
  kitchenEnd: { chance: 'kitchen', env: 'glacette', unit: 'kitchen_interstitial', counters: SHOWS },
  lentFruit: { env: 'glacette', unit: 'special_fruit', type: 'reward', counters: SHOWS },
  sugarEnd: { chance: 'sugar', env: 'glacette', unit: 'sugar_interstital', counters: SHOWS },
  question: { chance: 'chat', env: 'glacette', unit: 'send_text_interstitial' },
  sponsor: { env: 'glacette', unit: 'sponsored' },
  eatingEnd: { chance: 'eating', env: 'eating', unit: 'eating_end_interstitial' },
  eatingResult: { env: 'glacette', unit: 'algorithm_glacette', action: 'algorithm_glacette' },
  collabKitchenEnd: {
    chance: 'collabKitchen',
    env: 'collaboration',
    unit: 'collab_fruit_insterstitial',
  },
  collabSugarEnd: {
    chance: 'collabSugar',
    env: 'collaboration',
    unit: 'collab_sugar_insterstitial',
  },
  collabQuestion: {
    chance: 'chat',
    env: 'glacette',
    unit: 'send_text_interstitial',
    counters: SHOWS,
  },
  collabEnd: {
    chance: 'collabEating',
    env: 'collaboration',
    unit: 'collab_eating_end_interstitial',
  },
  collabResult: { env: 'collaboration', unit: 'collab_algorithm_rewarded' },

  // Home and the shops
  nickname: { chance: 'always', env: 'nickname', unit: 'nickname_change', counters: NONE },
  gift: { env: 'main', unit: 'home_500_reward', type: 'reward', counters: SHOWS },
  wheel: { env: 'home', unit: 'home_floating' },
  freeGem: { env: 'currency_shop', unit: 'currency_shop_scratch' },
  adventDoor: { env: 'christmas', unit: 'advent_calendar_ad' },

  // The convenience store
  storeStand: {
    chance: 'convenienceStand',
    env: 'convenience',
    unit: 'convenience_stand',
    counters: NONE,
  },
  microwave: { env: 'convenience', unit: 'convenience_reward', type: 'reward', counters: SHOWS },
  bearFreezer: {
    env: 'convenience',
    unit: 'convenience_ice_cream_reward',
    type: 'reward',
    counters: SHOWS,
  },
  bigFood: { env: 'concept', unit: 'concept_store_big_food_reward', counters: SHOWS },
  storeCheckout: {
    chance: 'convenienceCheckout',
    env: 'convenience',
    unit: 'convenience_checkout',
    counters: SHOWS,
  },
  storeResult: { env: 'convenience', unit: 'algorithm_convenience' },

  // The Christmas market
  marketStand: {
    chance: 'christmasMarketStand',
    env: 'christmasMarket',
    unit: 'christmas_market_stand',
    counters: NONE,
  },
  marketFigure: {
    env: 'christmas_stand_reward',
    unit: 'christmas_stand',
    label: 'christmas_stand_reward',
  },
  marketBox: {
    env: 'christmasMarket',
    unit: 'package_box',
    label: 'package_box_ads',
    counters: NONE,
    omitCountry: true,
  },
  marketGift: {
    chance: 'christmasMarketAfterGift',
    env: 'christmasMarket',
    unit: 'christmas_market_gift',
    counters: NONE,
    omitCountry: true,
  },
  marketEnd: {
    chance: 'christmasMarketEatingEnd',
    env: 'christmasMarket',
    unit: 'christmas_market_eating_complete',
  },
  marketResult: {
    env: 'christmas_market_eating',
    unit: 'christmas_market_roulette',
    label: 'algorithm_christmas_market',
    action: 'christmas',
  },

  // The mini mart
  martStand: { chance: 'miniMartStand', env: 'mini_mart', unit: 'mini_mart_stand_end' },
  martCheckout: {
    chance: 'miniMartCheckout',
    env: 'mini_mart',
    unit: 'mini_mart_checkout_insterstitial',
  },
  martEnd: { chance: 'miniMartEating', env: 'mini_mart', unit: 'mini_mart_eating_insterstitial' },
  martResult: { env: 'mini_mart', unit: 'mini_mart_result' },

  // The delivery
  deliveryRide: { chance: 'delivery', env: 'delivery', unit: 'delivery_map', counters: SHOWS },
  deliveryEnd: { chance: 'deliveryEnd', env: 'delivery', unit: 'delivery_end' },
  deliveryResult: { env: 'delivery', unit: 'algorithm_delivery' },

  // The canteen
  lunchScoop: { chance: 'lunchScoop', env: 'lunch', unit: 'lunch_scoop' },
  lunchScoopChristmas: {
    chance: 'lunchScoop',
    env: 'lunch',
    unit: 'lunch_scoop',
    label: 'lunch_christmas2_scoop',
  },
  rainbowTray: { env: 'lunch', unit: 'rainbow_tray' },
  lunchBeverage: { chance: 'lunchBeverage', env: 'lunch', unit: 'lunch_beverage' },
  lunchEnd: { chance: 'lunchEnd', env: 'lunch', unit: 'lunch_eating' },
  lunchEndChristmas: {
    chance: 'lunchEnd',
    env: 'lunch',
    unit: 'lunch_eating',
    label: 'lunch_christmas2_eating',
  },
  lunchResult: { env: 'lunch', unit: 'lunch_result' },
  lunchResultChristmas: {
    env: 'lunch',
    unit: 'lunch_result',
    label: 'lunch_christmas2_result',
    action: 'lunch-christmas2',
  },

  // The café
  parfaitCream: { chance: 'parfaitWhippedCream', env: 'parfait', unit: 'parfait_whipped_cream' },
  parfaitDeco: { chance: 'parfaitDecorator', env: 'parfait', unit: 'parfait_complete' },
  parfaitEnd: { chance: 'parfaitEnd', env: 'parfait', unit: 'parfait_eating' },
  parfaitResult: { env: 'parfait', unit: 'parfait_result' },

  // The camp
  grillSkewers: { chance: 'grillSkewingEnd', env: 'camping', unit: 'camping_skewing_end' },
  grillFire: { chance: 'grillRoastingEnd', env: 'camping', unit: 'camping_roasting_end' },
  oldGrillFire: { chance: 'grillRoastingEnd', env: 'grill', unit: 'grill_roasting_end' },
  grillEnd: { chance: 'grillEatingEnd', env: 'camping', unit: 'camping_eating_end' },
  grillResult: { env: 'camping', unit: 'camping_result' },

  // The hot springs
  springTrain: {
    chance: 'hotSpringTrain',
    env: 'hotspring_train_interstitial',
    unit: 'hotspring_train_interstitial',
  },
  springBasket: { chance: 'hotSpringBasket', env: 'hotspring', unit: 'hotspring_spa_interstitial' },
  springCosmetic: { env: 'hotspring', unit: 'hotspring_rewarded_cosmetic' },

  // Quick games
  moleEnd: { chance: 'moleGameEnd', env: 'zeriz_game', unit: 'mini_game_end' },
  moleResult: { env: 'zeriz_game', unit: 'mini_game_roulette' },
  dollsEnd: { chance: 'moleGameEnd', env: 'christmas_game', unit: 'mini_game_end' },
  dollsResult: { env: 'christmas_game', unit: 'mini_game_roulette' },
  bakeryEnd: { chance: 'fanSignGame', env: 'tycoon_game', unit: 'bakery_game_start' },
  fanSignEnd: {
    chance: 'fanSignGame',
    env: 'fanSignGame',
    unit: 'fanSignGame_interstitial',
    counters: SHOWS,
  },
  fanSignResult: { env: 'fan_sign_game', unit: 'fan_sign_game_roulette' },
  photoEnd: { chance: 'catchPobbi', env: 'pobbiPhoto', unit: 'pobbiPhoto_end' },
  puzzleCake: { chance: 'puzzleEating', env: 'puzzle', unit: 'puzzle_eating_start' },
  puzzleEnd: { chance: 'puzzleEatingEnd', env: 'puzzle', unit: 'puzzle_eating_end' },
  puzzleResult: { env: 'pobbiPuzzle', unit: 'puzzle_end' },
} satisfies Record<string, Place>;

export type AdPlace = keyof typeof PLACES;

/** The places between two steps. */
export type BreakPlace = {
  [Name in AdPlace]: (typeof PLACES)[Name] extends { chance: string } ? Name : never;
}[AdPlace];

/** The places where an ad is watched for a reward. */
export type RewardPlace = Exclude<AdPlace, BreakPlace>;

export const placeOf = (ad: AdPlace) => {
  const place: Place = PLACES[ad];
  return { label: place.unit, action: place.env, counters: ALL, ...place };
};
