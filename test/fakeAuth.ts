import type { Auth } from '../src/contexts/AuthContext';
import { INITIAL } from '../src/contexts/AuthState';

const nothing = () => {};
const soon = async () => {};

/** A player who is logged in. Nothing that is set is kept. */
export const fakeAuth = (changes: Partial<Auth> = {}): Auth => ({
  ...INITIAL,
  userInfo: { ...INITIAL.userInfo, uid: 1 },
  codePushStatus: 'UP_TO_DATE',
  setUserInfo: nothing,
  setUserMission: nothing,
  setUserCoinAmount: nothing,
  setUserGemAmount: nothing,
  setIsSubscribeModalVisible: nothing,
  setCanReceiveYoutubeReward: nothing,
  setDeepLink: nothing,
  setStayDuration: nothing,
  setAdoptionInfo: nothing,
  setPopupNoticeInfo: nothing,
  endAttendance: nothing,
  setGemAdCountInfo: nothing,
  setUserRedeemList: nothing,
  setEnterInfo: nothing,
  signUpOrLogin: soon,
  getUserInfo: async () => ({ fetchedUserInfo: INITIAL.userInfo }),
  subscribeDailyPushNotification: soon,
  unSubscribeDailyPushNotification: soon,
  updateGemAdCountInfo: soon,
  isExperimentOn: () => false,
  ...changes,
});
