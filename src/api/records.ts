/** What the server sends, as far as the game reads it. */
import type {
  BackgroundStatus,
  BackgroundType,
  CHAT_TYPE_ID,
  CharacterStatus,
  CharacterType,
  DecorItemType,
  DeskStatus,
  DeskType,
  ExperimentStatus,
  GlobalMissionStatus,
  LanguageId,
  MISSION_TYPE,
  PetMotionType,
  POP_UP_NOTICE_SCREEN,
  QuestTaskArea,
  RewardValueType,
  SUPER_CHAT_TYPE,
  UserQuestStatus,
  UserType,
} from './enums';

/** A record's name in another language. */
export interface Translation {
  languageCode: string;
  name: string;
}

// --- the player ---------------------------------------------------------------------------------

export interface UserInfo {
  /** 0 only while nobody is logged in. */
  uid: number;
  languageId: LanguageId;
  userType: UserType;
  userCharacter: { characterId: number; character: Character };
  userCoin: { amount: number; gemAmount: number };
  userStage: UserStage;
  userBackground: { backgroundId: number; background: Background };
  userDesk: { deskId: number; desk: Desk };
  userDeskItem: { deskItemId: number; deskItem: DeskItem } | null;
  userPet: { pet: Pet } | null;
  userProfile: UserProfile;
}

export interface UserProfile {
  /** The name of the channel. */
  creatorName: string;
  /** What the streamer calls the viewers. */
  viewerName: string;
}

export interface UserStage {
  /** The streamer's day, from 1. */
  stageId: number;
  /** Shows finished today, from 0 to `maxStep` - 1. */
  currentStep: number;
  stage: { displayName: string; maxStep: number };
}

export interface Character {
  id: number;
  name: string;
  normalImage: string;
  eatingImage: string;
  reactionImage: string;
  status: CharacterStatus;
  type: CharacterType;
  characterTranslations: Translation[];
}

export interface Background {
  id: number;
  name: string;
  imagePath: string;
  price: number;
  status: BackgroundStatus;
  type: BackgroundType;
  /** Addresses of its particle pictures, separated by commas. */
  effectImages: string;
  backgroundTranslations: Translation[];
}

export interface Desk {
  id: number;
  name: string;
  imagePath: string;
  price: number;
  status: DeskStatus;
  type: DeskType;
  deskTranslations: Translation[];
}

export interface DeskItem extends Omit<Desk, 'deskTranslations'> {
  deskItemTranslations: Translation[];
}

export interface Pet {
  id: number;
  petMotions: PetMotion[];
}

export interface PetMotion {
  id: number;
  type: PetMotionType;
  motionImage: string;
  /** Addresses, separated by commas. */
  motionSound: string;
  /** Height of the picture in thousandths of the screen's. */
  size: number;
  /** The proportions of the picture; the overlaps are in the same units as `height`. */
  width: number;
  height: number;
  /** How far the picture reaches below the line that the pet stands on. */
  overlapHeight: number;
  waterOverlapHeight: number;
  /** In thousandths of the screen's height. */
  leftMargin: number;
  /** How long a tap motion stays, in ms. */
  duration: number;
}

// --- what the server switches on ----------------------------------------------------------------

export const AD_PLACEMENTS = [
  'home',
  'kitchen',
  'sugar',
  'eating',
  'delivery',
  'chat',
  'convenienceCheckout',
  'convenienceStand',
  'conceptStoreStand',
  'conceptPackage',
  'conceptEnd',
  'conceptLuckyDraw',
  'fanSignGame',
  'halloweenStoreStand',
  'halloweenAfterDoor',
  'halloweenEatingEnd',
  'moleGameEnd',
  'christmasMarketStand',
  'christmasMarketAfterGift',
  'christmasMarketEatingEnd',
  'hotSpringTrain',
  'hotSpringBasket',
  'deliveryEnd',
  'collabEating',
  'collabKitchen',
  'collabSugar',
  'lunchScoop',
  'lunchBeverage',
  'lunchEnd',
  'parfaitDecorator',
  'parfaitEnd',
  'parfaitWhippedCream',
  'megaMartScoop',
  'megaMartEnd',
  'puzzleEating',
  'puzzleEatingEnd',
  'witchPotBeforeSummon',
  'witchPotEnd',
  'grillSkewingEnd',
  'grillRoastingEnd',
  'grillEatingEnd',
  'catchPobbi',
  'miniMartStand',
  'miniMartCheckout',
  'miniMartEating',
] as const;

export type AdPlacement = (typeof AD_PLACEMENTS)[number];

/** How likely an interstitial is at each placement, from 0 to 1. A missing one never shows. */
export type AdProbabilities = { [Placement in AdPlacement]?: number } & {
  /** The player sees no ads and gets every ad's reward at once. */
  isSkipAd: boolean;
};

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

export interface HomeButtonEntry {
  imagePath: string;
  isNew?: boolean;
  pulseAnimation?: boolean;
  inactiveImagePath?: string;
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

export interface ShopTabNewInfo {
  gem: boolean;
  trending: boolean;
  character: boolean;
  background: boolean;
  desk: boolean;
  deskItem: boolean;
  pet: boolean;
}

export interface PopupNotice {
  /** Above 0 for a real notice. */
  id: number;
  imagePath: string;
  link: string;
  type: number;
  screen: POP_UP_NOTICE_SCREEN;
  popupNoticeTranslations: { languageCode: string; imagePath: string }[];
}

/** The walking character on Home and its wheel of six sections. */
export interface FloatingAdInfo {
  id: number;
  moveCharacterImage: string;
  frameImagePath: string;
  rouletteImagePath: string;
  buttonColor: string;
}

export interface AdCountInfo {
  howManyTimeWatchAd: number;
  watchAdLimit: number;
}

export interface Experiment {
  name: string;
  status: ExperimentStatus;
}

/** The group of players that this one was put in. */
export interface Cohort {
  label: string;
  action: string;
  value: string | number;
}

export interface SocialLoginInfo {
  type: 'android' | 'apple';
  email: string;
}

/** Only the player is certain: a switch that is missing is off. */
export interface UserInfoAnswer {
  userInfo: Omit<UserInfo, 'userProfile'> & { userProfile?: UserProfile | null };
  adProbabilities?: AdProbabilities;
  floatingAdInfo?: FloatingAdInfo | '' | null;
  /** Means the opposite of its name: true when the reward has been taken. */
  canYoutubeModalView?: boolean;
  homeButtonInfo?: HomeButtonInfo;
  isMakeDeepLinkToday?: boolean;
  shopTabNewInfo?: ShopTabNewInfo;
  popupNotice?: PopupNotice | null;
  cohort?: Cohort | null;
  socialLogin?: SocialLoginInfo | null;
  shouldShowEventOnStartUp?: boolean;
  globalMission?: { status: GlobalMissionStatus };
  gemAdCountInfo?: AdCountInfo;
  experiments?: Experiment[];
  freeMiniMartPopupStatus?: number;
}

// --- the live show ------------------------------------------------------------------------------

export interface ChatLine {
  id?: number;
  /** -1 for a line that the player typed. */
  chatTypeId: CHAT_TYPE_ID | -1;
  content: string;
  chatTranslations?: { languageCode: string; content: string }[];
  profileImagePath: string;
  username?: string;
  superChatType?: SUPER_CHAT_TYPE;
}

/** What a viewer wishes for in this show. */
export interface UserMission {
  id: number;
  type: MISSION_TYPE;
  nickname: string;
  description: string;
  rewardAmount: number;
  missionTranslations?: { languageCode: string; nickname: string; description: string }[];
}

export interface Sponsorship {
  id: number;
  profileImagePath: string;
  content: string;
  sponsorshipTranslations: { languageCode: string; content: string }[];
  rewardAmount: number;
}

// --- the shop -----------------------------------------------------------------------------------

export interface ShopItemInfo {
  id: number;
  name: string;
  translations: Translation[];
  imagePath: string;
  /** In gems for a gem item, else in money. */
  price: number;
  /** The price before a discount; 0 when there is none. */
  fakePrice: number;
  isGemItem?: boolean;
  owned: boolean;
  isNew: boolean;
  newId?: number;
  badgeImagePath: string;
  decorItemType: DecorItemType;
  /** Pets only: the name that the player gave. */
  nickname?: string;
  /** Pets only: the day of the adoption. */
  createdAt?: string;
}

/** Money for gems. */
export interface MoneyItem {
  id: number;
  amount: number;
  /** In gems. */
  price: number;
  /** The price before a discount; 0 when there is none. */
  fakePrice: number;
  thumbImage: string;
  /** Shown in place of the discount. */
  badgeImage?: string;
}

/** A pet whose adoption certificate is open. */
export interface AdoptionInfo extends ShopItemInfo {
  /** The pet has been adopted before and only gets another name. */
  isEditMode: boolean;
}

// --- quests -------------------------------------------------------------------------------------

export interface QuestInfo {
  /** Every step of the player's quest, also those that are done. */
  questTasks: QuestTask[];
}

export interface QuestTask {
  id: number;
  questId: number;
  step: number;
  area: QuestTaskArea;
  /** What the step is about, by its number; in some areas several, separated by commas. */
  targetId: string;
  itemType: 'money' | 'character' | 'background' | 'desk' | 'deskItem' | 'pet';
  itemId: number;
  /** Money to be paid when `itemType` is "money". */
  amount: number;
  rewardValueType: RewardValueType;
  questTaskImages: { id: number; imagePath: string }[];
  /** Empty while the step hasn't begun. */
  userQuestTasks: { status: UserQuestStatus }[];
  character?: { name: string; normalImage: string; characterTranslations: Translation[] };
  background?: { name: string; imagePath: string; backgroundTranslations: Translation[] };
  desk?: { name: string; imagePath: string; deskTranslations: Translation[] };
  deskItem?: { name: string; imagePath: string; deskItemTranslations: Translation[] };
  pet?: { name: string; price: number; thumbImage: string; petTranslations: Translation[] };
}

// --- rewards that wait at Home ------------------------------------------------------------------

export interface UserRedeem {
  id: number;
  redeemItem: {
    type: 'Money' | 'Gem' | 'Character' | 'Background' | 'Desk' | 'DeskItem' | 'Pet';
    amount: number;
    name: string;
    imagePath: string;
    redeemItemTranslations: Translation[];
  };
}
