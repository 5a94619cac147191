import { reloadAppAsync } from 'expo';
import { AppState, BackHandler, Linking, Platform, Vibration } from 'react-native';
import app from '../../app.json';
import type * as Contract from './contract';
import { deviceId } from './deviceId';
import { readLocale, timeZone, utcOffset } from './locale';

const locales = () => [readLocale(Intl.DateTimeFormat().resolvedOptions().locale)];

/** Web pages, and the apps that the game's gifts are sent with. */
const OPENED = /^(https|line|whatsapp|fb-messenger|twitter):\/\/|^(sms|mailto):/;

export const Device: Contract.Device = {
  platform: Platform.OS === 'ios' ? 'ios' : 'android',
  locales,
  country: () => locales()[0]?.country ?? '',
  timeZone,
  utcOffset,
  appVersion: () => app.expo.version,
  uniqueId: deviceId,
  installer: async () => '',
  async openUrl(url) {
    if (!OPENED.test(url)) return false;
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
  vibrate: () => Vibration.vibrate(20),
  copy: async () => false,
  restart: () => {
    reloadAppAsync();
  },
  exit: () => BackHandler.exitApp(),
};
