import { reloadAppAsync } from 'expo';
import { setStringAsync } from 'expo-clipboard';
import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';
import { getLocales } from 'expo-localization';
import { AppState, BackHandler, Linking, Platform } from 'react-native';
import app from '../../app.json';
import type * as Contract from './contract';
import { deviceId } from './deviceId';
import { readLocale, timeZone, utcOffset } from './locale';
import { origin } from './origin';

/** Web pages, and the apps that the game's gifts are sent with. */
const OPENED = /^(https|line|whatsapp|fb-messenger|twitter):\/\/|^(sms|mailto):/;

const IMPACTS: Record<Contract.HapticType, ImpactFeedbackStyle> = {
  impactLight: ImpactFeedbackStyle.Light,
  impactMedium: ImpactFeedbackStyle.Medium,
  impactHeavy: ImpactFeedbackStyle.Heavy,
  rigid: ImpactFeedbackStyle.Rigid,
  soft: ImpactFeedbackStyle.Soft,
  effectTick: ImpactFeedbackStyle.Light,
  effectHeavyClick: ImpactFeedbackStyle.Heavy,
  longPress: ImpactFeedbackStyle.Heavy,
};

export const Device: Contract.Device = {
  platform: Platform.OS === 'ios' ? 'ios' : 'android',
  locales: () => getLocales().map(({ languageTag }) => readLocale(languageTag)),
  country: () => getLocales()[0]?.regionCode ?? '',
  timeZone,
  utcOffset,
  appVersion: () => app.expo.version,
  uniqueId: deviceId,
  installer: async () => '',
  async openUrl(url) {
    if (!OPENED.test(url) && !url.startsWith(`${origin}/`)) return false;
    return Linking.openURL(url).then(
      () => true,
      () => false,
    );
  },
  isVisible: () => AppState.currentState === 'active',
  onVisible(listener) {
    const subscription = AppState.addEventListener('change', (state) =>
      listener(state === 'active'),
    );
    return () => subscription.remove();
  },
  onMemoryWarning(listener) {
    const subscription = AppState.addEventListener('memoryWarning', listener);
    return () => subscription.remove();
  },
  onOnline: () => () => {},
  vibrate(type) {
    impactAsync(IMPACTS[type]).catch(() => {});
  },
  copy: (text) => setStringAsync(text).catch(() => false),
  setLanguage() {},
  openSettings() {
    Linking.openSettings().catch(console.warn);
    return true;
  },
  async findGame() {},
  restart() {
    reloadAppAsync().catch(console.error);
  },
  exit: () => {
    BackHandler.exitApp();
    return true;
  },
};
