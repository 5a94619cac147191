import { expect, it } from 'vitest';
import { LanguageId } from '../api/enums';
import { dailyLanguage, topicsOf } from './pushTopics';

it.each([
  [LanguageId.ko, 'ko', 'KR', 'ko', 'en_us en_etc ja tw es pt'],
  [LanguageId.tw, 'zh', 'CN', 'tw', 'ko en_us en_etc ja es pt'],
  [LanguageId.en, 'en', 'CA', 'en_us', 'ko en_etc ja tw es pt'],
  [LanguageId.en, 'fr', 'FR', 'en_etc', 'ko en_us ja tw es pt'],
  [LanguageId.en, 'es', 'ES', 'es', 'ko en_us ja tw pt'],
  [LanguageId.cn, 'zh', 'CN', 'en_etc', ''],
])(
  'language %i on a device in %s, %s hears of %s',
  (languageId, language, country, main, others) => {
    expect(topicsOf(languageId, { language, country })).toEqual({
      main,
      others: others.split(' ').filter(Boolean),
    });
  },
);

it('tells the English of North America apart', () => {
  expect(dailyLanguage('en', { language: 'en', country: 'US' })).toBe('en_us');
  expect(dailyLanguage('en', { language: 'en', country: 'GB' })).toBe('en_etc');
  expect(dailyLanguage('ja', { language: 'en', country: 'US' })).toBe('ja');
});
