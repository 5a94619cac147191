import { Translator } from '../i18n/Translator';
import { pauseExecution } from '../kit/utils/pauseExecution';
import { Ads } from '../platform/ads';
import { Device } from '../platform/device';
import { Push } from '../platform/push';
import { Reports } from '../platform/reports';
import { AD_SDK_KEY, PRIVACY_POLICY_URL } from '../platform/settings';
import { Store } from '../platform/store';
import { untilAnswered } from '../platform/untilAnswered';

/** The European Economic Area and the United Kingdom, where players are asked before ads. */
const EEA_COUNTRY_CODES =
  'AT BE BG HR CY CZ DK EE FI FR DE GR HU IE IT LV LT LU MT NL PL PT RO SK SI ES SE NO IS LI GB';

const CHINESE: { [country: string]: string } = { TW: 'tw', CN: 'cn' };

/** How the game and its server name languages. */
const CODE = /^[a-z]{2,3}$/;

/** After that the game starts in English, and goes on in the language of which the texts arrive. */
const TEXT_LIMIT_MS = 3000;

/** The player's choice, or else the device's language. Requests name it, so it comes before them. */
export const chooseLanguage = async () => {
  const chosen = await Store.get('language');
  const [first] = Device.locales();
  if (chosen && CODE.test(chosen)) Translator.locale = chosen;
  else if (first) {
    const chinese = first.language === 'zh' ? CHINESE[first.country] : undefined;
    Translator.locale = chinese ?? (first.language || 'en');
  }
  // What the texts are written in: English where there is no table.
  Device.setLanguage(Translator.hasTable(Translator.locale) ? Translator.locale : 'en');
  const texts = untilAnswered(() => Translator.load(Translator.locale)).catch(console.warn);
  await Promise.race([texts, pauseExecution(TEXT_LIMIT_MS)]);
};

export const startServices = async () => {
  const country = Device.locales()[0]?.country;
  if (country && EEA_COUNTRY_CODES.split(' ').includes(country)) Ads.askConsent(PRIVACY_POLICY_URL);
  Push.askPermission().catch(console.warn);
  Push.onOpen(({ title, isStart }) =>
    Reports.attribution('push_notification_open', {
      label: isStart ? 'quit' : 'background',
      action: title,
    }),
  );
  await Ads.init(AD_SDK_KEY);
};
