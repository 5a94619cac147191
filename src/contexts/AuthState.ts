import type { AdProbabilities } from '../api/AdProbabilities';
import type { AttendanceEvent } from '../api/AttendanceAPI';
import {
  BackgroundStatus,
  BackgroundType,
  CharacterStatus,
  CharacterType,
  DeskStatus,
  DeskType,
  GlobalMissionStatus,
  LanguageId,
  POP_UP_NOTICE_SCREEN,
  UserType,
} from '../api/enums';
import type { HomeButtonInfo } from '../api/HomeButtonInfo';
import type { UserRedeem } from '../api/PromoCodeAPI';
import type {
  AdCountInfo,
  Experiment,
  FloatingAdInfo,
  PopupNotice,
  ShopTabNewInfo,
  SocialLoginInfo,
  UserInfo,
  UserMission,
} from '../api/records';
import type { AdoptionInfo } from '../api/ShopAPI';

/** What the counters show: ahead of the server until the next `getUserInfo`. */
export interface Balance {
  userCoinAmount: number;
  userGemAmount: number;
}

/** What the server and the game say about the player. */
export interface AuthState {
  /** `uid` is 0 until somebody is logged in. */
  userInfo: UserInfo;
  userMission: UserMission | null;
  /** The empty text while no wheel is offered. */
  floatingAdInfo: FloatingAdInfo | '';
  isSubscribeModalVisible: boolean;
  canReceiveYoutubeReward: boolean;
  homeButtonInfo: HomeButtonInfo;
  /** A gift link that waits to be opened. */
  deepLink: string;
  /** When the last live show or phone order began, in ms. */
  stayDuration: number;
  isMakeDeepLinkToday: boolean;
  adProbabilities: AdProbabilities;
  adoptionInfo: AdoptionInfo | null;
  shopTabNewInfo: ShopTabNewInfo;
  socialLoginInfo?: SocialLoginInfo;
  popupNoticeInfo: PopupNotice;
  /** Absent until the server has answered; null when today has no reward to take. */
  eventAttendanceInfo?: EventAttendanceInfo | null;
  globalMissionStatus: GlobalMissionStatus;
  isAttendancePeriod: boolean;
  gemAdCountInfo: AdCountInfo | null;
  userRedeemList: UserRedeem[];
  /** 1: a free visit to the mini mart may be offered after a show. */
  freeMiniMartPopupStatus: number;
  experiments: Experiment[];
  enterInfo: EnterInfo;
}

/** What the player wanted when they last went to the currency shop, and where that is sold. */
interface EnterInfo {
  itemName: string;
  location: string;
}

export interface EventAttendanceInfo {
  attendanceEvent: AttendanceEvent;
  activateTodayReward: true;
}

const NOBODY: UserInfo = {
  uid: 0,
  languageId: LanguageId.en,
  userType: UserType.Default,
  userCharacter: {
    characterId: 0,
    character: {
      id: 0,
      name: '',
      normalImage: '',
      eatingImage: '',
      reactionImage: '',
      status: CharacterStatus.DEFAUT,
      type: CharacterType.COMMON,
      characterTranslations: [],
    },
  },
  userCoin: { amount: 0, gemAmount: 0 },
  userStage: { stageId: 0, currentStep: 0, stage: { displayName: '', maxStep: 0 } },
  userBackground: {
    backgroundId: 0,
    background: {
      id: 0,
      name: '',
      imagePath: '',
      price: 0,
      status: BackgroundStatus.DEFAULT,
      type: BackgroundType.DEFAULT,
      effectImages: '',
      backgroundTranslations: [],
    },
  },
  userDesk: {
    deskId: 0,
    desk: {
      id: 0,
      name: '',
      imagePath: '',
      price: 0,
      status: DeskStatus.DEFAULT,
      type: DeskType.DEFAULT,
      deskTranslations: [],
    },
  },
  userDeskItem: null,
  userPet: null,
  userProfile: { creatorName: '', viewerName: '' },
};

/** Before the first answer of the server. */
export const INITIAL: AuthState = {
  userInfo: NOBODY,
  userMission: null,
  floatingAdInfo: '',
  isSubscribeModalVisible: false,
  canReceiveYoutubeReward: false,
  homeButtonInfo: {},
  deepLink: '',
  stayDuration: 0,
  isMakeDeepLinkToday: false,
  adProbabilities: { isSkipAd: false },
  adoptionInfo: null,
  shopTabNewInfo: {
    gem: false,
    trending: false,
    character: false,
    background: false,
    desk: false,
    deskItem: false,
    pet: false,
  },
  popupNoticeInfo: {
    id: 0,
    imagePath: '',
    link: '',
    type: 0,
    screen: POP_UP_NOTICE_SCREEN.Trending,
    popupNoticeTranslations: [],
  },
  globalMissionStatus: GlobalMissionStatus.INACTIVE,
  isAttendancePeriod: false,
  gemAdCountInfo: null,
  userRedeemList: [],
  freeMiniMartPopupStatus: 0,
  experiments: [],
  enterInfo: { itemName: '', location: '' },
};
