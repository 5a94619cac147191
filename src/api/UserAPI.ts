import type { AdProbabilities } from './AdProbabilities';
import { BaseAPI } from './BaseAPI';
import type { AD_TYPE, CHAT_TYPE_ID, INQUIRY_TYPE, LanguageId, UserType } from './enums';
import { KeptReports, type Report } from './KeptReports';
import type { ChatLine, Sponsorship, UserInfo, UserInfoAnswer, UserMission } from './records';

interface Client {
  appVersion: string;
  languageCode: string;
}

/** What a sign-in service has said about the player. */
export interface SocialAccount extends Client {
  /** "android" is Google sign-in on either platform. */
  type: 'android' | 'apple';
  token: string;
  nonce?: string;
}

/** One line on screen, as the viewers' answers are asked for. */
export interface RecentChat {
  role: 'user' | 'assistant';
  content: string;
}

interface ChatAnswer {
  chatList: ChatLine[];
  sponsorShip?: Sponsorship | null;
  /** Of the show that begins with it; its report names it. */
  showId?: number;
}

interface RewardAnswer {
  success: boolean;
  rewardAmount: number;
  /** The player's money after it. */
  userCoinAmount: number;
}

class UserAPIHandler extends BaseAPI {
  constructor() {
    super('/user');
  }

  /** The same key always leads to the same player. */
  signUp(body: Client & { languageId: LanguageId }, idempotencyKey: string) {
    return this.post<{ loginToken: string }>({ endPoint: '/signUp', body, idempotencyKey });
  }

  logIn(body: Client) {
    return this.post<{ logInResponse: 'logout' | 'update_token' | 'login'; loginToken?: string }>({
      endPoint: '/logIn',
      body,
    });
  }

  getUserInfo(params: {
    country: string;
    langCode: string;
    offsetHour: number;
    platform: 'ios' | 'android';
    appVersion: string;
    packageName: string;
    /** The local hour. */
    currentTime: number;
    storePackageName: string;
    timezone: string;
  }) {
    return this.get<UserInfoAnswer>({ endPoint: '/userInfo', params });
  }

  registerLoginInfo(body: { deviceId: string }) {
    return this.post<unknown>({ endPoint: '/registerLoginInfo', body });
  }

  setUserProfile(body: { creatorName: string; viewerName: string }) {
    return this.post<unknown>({ endPoint: '/setUserProfile', body });
  }

  // --- the live show ----------------------------------------------------------------------------

  getChatList(params: { targetIdList: CHAT_TYPE_ID[] }) {
    return this.get<ChatAnswer>({ endPoint: '/chat', params });
  }

  /** Of the types in `chatIdsFetchAll` every line is sent. */
  getChatListV2(params: { targetIdList: CHAT_TYPE_ID[]; chatIdsFetchAll: CHAT_TYPE_ID[] }) {
    return this.get<ChatAnswer>({ endPoint: '/chatV2', params });
  }

  askViwer(body: {
    sentence: string;
    country: string;
    langCode: string;
    recentChatList: RecentChat[];
    offsetHour: number;
  }) {
    const endPoint = '/askViewer';
    return this.post<{ askViewerQuestionResponse: ChatLine[] }>({ endPoint, body, isOnce: true });
  }

  getUserMission(params: { version: string }) {
    return this.get<{ userMission: UserMission | null }>({ endPoint: '/userMission', params });
  }

  missionReward(body: { fruitIdList: number[]; missionId: number }) {
    return this.post<{
      missionResult: {
        success: boolean;
        mission: { rewardAmount: number };
        userCoinAmount: number;
      };
    }>({ endPoint: '/missionReward', body });
  }

  /** How a show ended, for `KeptReports`. */
  eatingComplete(body: {
    /** The day before the show. */
    stageId: number;
    fruitIdList: number[];
    /** What the show paid. */
    coinAmount: number;
    missionId?: number;
    missionSuccess: 0 | 1;
    /** Without it the super chats of the show can't be paid. */
    showId?: number;
  }): Report<{ userInfo: UserInfo }> {
    return { endPoint: '/user/eatingComplete', body };
  }

  // --- gifts ------------------------------------------------------------------------------------

  makeDeepLinkFruit(body: { fruitIdList: number[]; offsetHour: number }) {
    return this.post<{ gifticonId: number }>({ endPoint: '/makeDeepLinkFruit', body });
  }

  /** `statusCode` 512: the player's own gift; 513: already eaten; any other: a gift to eat. */
  getDeepLinkFruit<Fruit>(body: { gifticonId: number }) {
    return this.post<{ statusCode: number; fruitList: Fruit[] }>({
      endPoint: '/getDeepLinkFruit',
      body,
    });
  }

  // --- rewards for ads --------------------------------------------------------------------------

  /** `remainTime` is 0 when the reward can be taken again. */
  adRemainTime(params: { adType: AD_TYPE }) {
    return this.get<{ remainTime: number }>({ endPoint: '/adRemainTime', params });
  }

  /** `adId` is the sponsorship's id, and only sent for one. */
  adReward(body: { adType: AD_TYPE; adId?: number }) {
    return KeptReports.keep<RewardAnswer>({ endPoint: '/user/adReward', body });
  }

  // --- account and support ----------------------------------------------------------------------

  socialLogin(body: SocialAccount) {
    return this.post<{ newToken: string }>({ endPoint: '/socialLogin', body });
  }

  /** `socialLoginInfo` is there when that social account already holds a player. */
  checkSocialLogin(body: SocialAccount) {
    return this.post<{ socialLoginInfo?: object | null }>({ endPoint: '/checkSocialLogin', body });
  }

  disconnectSocialLogin(body: Client) {
    return this.post<{ loginToken: string }>({ endPoint: '/disconnectSocialLogin', body });
  }

  /** `result` is false when the name wasn't saved. */
  updatePetNickname(body: { nickname: string; petId: number }) {
    return this.post<{ result: boolean }>({ endPoint: '/updatePetNickname', body });
  }

  submitInquiry(body: {
    description: string;
    email: string;
    inquiryType: INQUIRY_TYPE;
    languageCode: string;
  }) {
    return this.post<unknown>({ endPoint: '/submitInquiry', body });
  }

  /** Nothing has changed when there is no token in the answer. */
  updateUserType(body: { userType: UserType }) {
    return this.post<{ loginToken?: string }>({ endPoint: '/updateUserType', body });
  }

  // --- nothing in the game asks for these so far -------------------------------------------------

  /** What the player has bought or may always use. */
  getUserFruits() {
    return this.get<{ fruitIdList: number[] }>({ endPoint: '/userFruits' });
  }

  getInterstitialAd() {
    return this.get<{ adProbabilities: AdProbabilities }>({ endPoint: '/getInterstitialAd' });
  }

  /** Whether an ad that is watched now brings the gift. */
  checkAdView() {
    return this.get<{ isPaid: boolean }>({ endPoint: '/checkAdView' });
  }
}

export const UserAPI = new UserAPIHandler();
