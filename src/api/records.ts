/** What the server sends, as far as the game reads it. */
import type { AdProbabilities } from './AdProbabilities';
import type {
  BackgroundStatus,
  BackgroundType,
  CHAT_TYPE_ID,
  CharacterStatus,
  CharacterType,
  DeskStatus,
  DeskType,
  ExperimentStatus,
  GlobalMissionStatus,
  LanguageId,
  MISSION_TYPE,
  PetMotionType,
  POP_UP_NOTICE_SCREEN,
  SUPER_CHAT_TYPE,
  UserType,
} from './enums';
import type { HomeButtonInfo } from './HomeButtonInfo';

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
  /** Pictures of the fruits that come on this day and the next, by day. */
  newFruits?: { readonly [day: number]: readonly string[] | undefined };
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
  /** Where lamps hang in its picture, which is 390 wide and 844 high. */
  lights?: readonly (readonly [x: number, y: number])[];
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
