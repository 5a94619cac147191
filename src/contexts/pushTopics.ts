import { LanguageId } from '../api/enums';
import { Translator } from '../i18n/Translator';
import { Device } from '../platform/device';
import { Push } from '../platform/push';
import { Store } from '../platform/store';

interface Place {
  language: string;
  country: string;
}

const devicePlace = (): Place => ({
  language: Device.locales()[0]?.language ?? '',
  country: Device.country(),
});

const english = ({ country }: Place) => (country === 'US' || country === 'CA' ? 'en_us' : 'en_etc');

const TOPICS: { [Id in LanguageId]?: string } = {
  [LanguageId.ko]: 'ko',
  [LanguageId.ja]: 'ja',
  [LanguageId.tw]: 'tw',
};

/** The one main topic of a player, and those that an earlier language may have left behind. */
export const topicsOf = (languageId: LanguageId, place: Place) => {
  const own = TOPICS[languageId];
  const spoken = ['es', 'pt'].find((language) => language === place.language);
  const main = own ?? spoken ?? english(place);
  if (languageId === LanguageId.cn) return { main, others: [] };
  const kept = own ? [own] : [english(place), spoken];
  const all = ['ko', 'en_us', 'en_etc', 'ja', 'tw', 'es', 'pt'];
  return { main, others: all.filter((topic) => !kept.includes(topic)) };
};

/** The daily topic's name for a language of the game. */
export const dailyLanguage = (locale: string, place = devicePlace()) =>
  locale === 'en' ? english(place) : locale;

/** Named after the day of the first start, which stays for the life of the installation. */
export const subscribeDailyPushNotification = async (language: string) => {
  const date = (await Store.get('NotiDate')) || new Date().toISOString().slice(0, 10);
  Push.subscribe(`${date}_${language}`).catch(console.warn);
  await Store.set('NotiDate', date);
  await Store.set('NotiLang', language);
};

export const unSubscribeDailyPushNotification = async () => {
  const date = await Store.get('NotiDate');
  if (date) await Push.unsubscribe(`${date}_${await Store.get('NotiLang')}`).catch(console.warn);
};

export const subscribeTopics = async (languageId: LanguageId) => {
  const place = devicePlace();
  const { main, others } = topicsOf(languageId, place);
  await Promise.all(others.map((topic) => Push.unsubscribe(topic).catch(console.warn)));
  const wanted = place.language === 'id' ? [main, 'id'] : [main];
  for (const topic of wanted) Push.subscribe(topic).catch(console.warn);
  await subscribeDailyPushNotification(dailyLanguage(Translator.locale, place));
};
