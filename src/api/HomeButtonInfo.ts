export type HomeButtonKey =
  | 'decor'
  | 'inAppPurchase'
  | 'deliveryGame'
  | 'convenienceGame'
  | 'firstAnnivCafe'
  | 'halloweenParty'
  | 'lunch'
  | 'parfait'
  | 'megaMart'
  | 'halloween2025'
  | 'christmasMarket2025'
  | 'grill'
  | 'recap'
  | 'camping'
  | 'miniMart'
  | 'fanSignGame'
  | 'moleGame'
  | 'categorizeGame'
  | 'tycoonGame'
  | 'hotSpring'
  | 'globalMission'
  | 'puzzle'
  | 'catchPobbi'
  | 'adventCalendar2025'
  | 'attendanceEvent';

interface HomeButtonEntry {
  imagePath: string;
  isNew?: boolean;
  pulseAnimation?: boolean;
  inactiveImagePath?: string;
  /** Addresses of music in place of the feature's own: before and after a game, and during it. */
  bgm?: { loading?: string; main?: string };
  /** The season that the feature dresses in. */
  theme?: string;
  loadingScreenImagePath?: string;
  loadingScreenPropImagePath?: string;
  loadingScreenTrayStackImage?: string;
  loadingScreenPickupTrayImage?: string;
  loadingScreenDoorLeft?: string;
  loadingScreenDoorRight?: string;
}

/** A feature is on while its key is present. */
export type HomeButtonInfo = { [Key in HomeButtonKey]?: HomeButtonEntry };
