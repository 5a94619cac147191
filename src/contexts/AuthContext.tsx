import {
  createContext,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
  useContext,
  useEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { ExperimentStatus, LanguageId } from '../api/enums';
import type { Cohort, UserInfo } from '../api/records';
import { UserAPI } from '../api/UserAPI';
import { Translator } from '../i18n/Translator';
import type { UpdateStatus } from '../platform/contract';
import { ShopAPI } from '../screens/Shop/ShopAPI';
import { type AuthState, INITIAL } from './AuthState';
import { useQuest } from './QuestContext';

/** Takes a value or a function of the value before, as React's setters do. */
type Setter<Key extends keyof AuthState> = Dispatch<SetStateAction<AuthState[Key]>>;

export interface Auth extends Omit<AuthState, 'experiments'> {
  setUserInfo: Setter<'userInfo'>;
  setUserMission: Setter<'userMission'>;
  setUserCoinAmount: Setter<'userCoinAmount'>;
  setUserGemAmount: Setter<'userGemAmount'>;
  setIsSubscribeModalVisible: Setter<'isSubscribeModalVisible'>;
  setCanReceiveYoutubeReward: Setter<'canReceiveYoutubeReward'>;
  setDeepLink: Setter<'deepLink'>;
  setStayDuration: Setter<'stayDuration'>;
  setAdoptionInfo: Setter<'adoptionInfo'>;
  setPopupNoticeInfo: Setter<'popupNoticeInfo'>;
  setEventAttendanceInfo: Setter<'eventAttendanceInfo'>;
  setGemAdCountInfo: Setter<'gemAdCountInfo'>;
  codePushStatus: UpdateStatus;
  /** Joins the attempt that is under way, if there is one. */
  signUpOrLogin(): Promise<void>;
  /** After anything that changed the player on the server. Rejects when it can't be reached. */
  getUserInfo(): Promise<{ fetchedUserInfo: UserInfo; cohort?: Cohort | null }>;
  subscribeDailyPushNotification(language: string): Promise<void>;
  unSubscribeDailyPushNotification(): Promise<void>;
  updateGemAdCountInfo(): Promise<void>;
  isExperimentOn(name: string): boolean;
}

export const AuthContext = createContext<Auth | null>(null);

export const useAuth = () => {
  const auth = useContext(AuthContext);
  if (!auth) throw new Error('useAuth needs an AuthContextProvider above it');
  return auth;
};

interface Props {
  codePushStatus: UpdateStatus;
  children: ReactNode;
}

export const AuthContextProvider = ({ codePushStatus, children }: Props) => {
  const [state, setState] = useState(INITIAL);
  const { getQuestInfo } = useQuest();
  const loginUnderWay = useRef<Promise<void>>(null);

  const operations = useMemo(() => {
    const setterOf =
      <Key extends keyof AuthState>(key: Key): Setter<Key> =>
      (next) =>
        setState((before) => ({
          ...before,
          [key]: typeof next === 'function' ? next(before[key]) : next,
        }));

    const getUserInfo = async () => {
      getQuestInfo().catch(console.warn);
      const answer = await UserAPI.getUserInfo({
        country: 'US',
        langCode: 'en',
        offsetHour: new Date().getTimezoneOffset() / 60,
        platform: 'android',
        appVersion: '0.1.0',
        packageName: 'com.example.glacette',
        currentTime: new Date().getHours(),
        storePackageName: '',
        timezone: 'UTC',
      });
      const fetchedUserInfo: UserInfo = {
        ...answer.userInfo,
        userProfile: answer.userInfo.userProfile ?? {
          creatorName: Translator.t('DefaultCreatorName'),
          viewerName: Translator.t('DefaultViewerName'),
        },
      };
      setState((before) => ({
        ...before,
        userInfo: fetchedUserInfo,
        userCoinAmount: fetchedUserInfo.userCoin.amount,
        userGemAmount: fetchedUserInfo.userCoin.gemAmount,
        adProbabilities: answer.adProbabilities,
        floatingAdInfo: answer.floatingAdInfo ?? '',
        canReceiveYoutubeReward: !answer.canYoutubeModalView,
        homeButtonInfo: answer.homeButtonInfo,
        isMakeDeepLinkToday: answer.isMakeDeepLinkToday,
        shopTabNewInfo: answer.shopTabNewInfo,
        popupNoticeInfo: answer.popupNotice ?? before.popupNoticeInfo,
        socialLoginInfo: answer.socialLogin ?? undefined,
        isAttendancePeriod: answer.shouldShowEventOnStartUp,
        eventAttendanceInfo: null,
        globalMissionStatus: answer.globalMission.status,
        gemAdCountInfo: answer.gemAdCountInfo,
        experiments: answer.experiments ?? [],
        freeMiniMartPopupStatus: answer.freeMiniMartPopupStatus ?? 0,
      }));
      return { fetchedUserInfo, cohort: answer.cohort };
    };

    const logInOnce = async () => {
      const client = { appVersion: '0.1.0', languageCode: Translator.locale };
      if (!localStorage.getItem('uidToken')) {
        const { loginToken } = await UserAPI.signUp({ ...client, languageId: LanguageId.en });
        localStorage.setItem('uidToken', loginToken);
      }
      await getUserInfo();
    };

    return {
      setUserInfo: setterOf('userInfo'),
      setUserMission: setterOf('userMission'),
      setUserCoinAmount: setterOf('userCoinAmount'),
      setUserGemAmount: setterOf('userGemAmount'),
      setIsSubscribeModalVisible: setterOf('isSubscribeModalVisible'),
      setCanReceiveYoutubeReward: setterOf('canReceiveYoutubeReward'),
      setDeepLink: setterOf('deepLink'),
      setStayDuration: setterOf('stayDuration'),
      setAdoptionInfo: setterOf('adoptionInfo'),
      setPopupNoticeInfo: setterOf('popupNoticeInfo'),
      setEventAttendanceInfo: setterOf('eventAttendanceInfo'),
      setGemAdCountInfo: setterOf('gemAdCountInfo'),
      getUserInfo,
      signUpOrLogin: () => {
        loginUnderWay.current ??= logInOnce().finally(() => {
          loginUnderWay.current = null;
        });
        return loginUnderWay.current;
      },
      subscribeDailyPushNotification: async () => {},
      unSubscribeDailyPushNotification: async () => {},
      updateGemAdCountInfo: async () => {
        const { adCountInfo } = await ShopAPI.getGemAdCountInfo({
          offsetHour: new Date().getTimezoneOffset() / 60,
        });
        setState((before) => ({ ...before, gemAdCountInfo: adCountInfo }));
      },
    };
  }, [getQuestInfo]);

  useEffect(() => {
    if (codePushStatus !== 'CHECKING_FOR_UPDATE') operations.signUpOrLogin().catch(console.warn);
  }, [codePushStatus, operations]);

  const auth = useMemo(() => {
    const { experiments, ...values } = state;
    return {
      ...values,
      ...operations,
      codePushStatus,
      isExperimentOn: (name: string) =>
        experiments.find((experiment) => experiment.name === name)?.status === ExperimentStatus.ON,
    };
  }, [state, operations, codePushStatus]);

  return <AuthContext value={auth}>{children}</AuthContext>;
};
