import { Translator } from '../../i18n/Translator';

/** Each in its own words, in the order of the list. */
const NAMES = {
  en: 'English',
  ko: '한국어',
  ja: '日本語',
  cn: '简体中文',
  tw: '繁體中文',
  es: 'Español',
  pt: 'Português',
  th: 'ไทย',
  vi: 'Tiếng Việt',
  id: 'Indonesian',
  ms: 'Malay',
  ru: 'русский',
  tr: 'Türkçe',
  fr: 'français',
  de: 'Deutsch',
  pl: 'polski',
  ar: 'العربية',
};

/** What the game has been translated into. */
export const languageNames = Object.entries(NAMES)
  .map(([code, name]) => ({ code, name }))
  .filter(({ code }) => Translator.hasTable(code));
