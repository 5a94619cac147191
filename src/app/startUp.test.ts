import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Translator } from '../i18n/Translator';
import { Device } from '../platform/device';
import { chooseLanguage } from './startUp';
import { giftIn } from './useGiftLinks';

beforeEach(() => localStorage.clear());
afterEach(() => {
  vi.restoreAllMocks();
  Translator.locale = 'en';
});

it.each([
  { chosen: 'ja', language: 'zh', country: 'TW', locale: 'ja', page: 'ja' },
  { chosen: 'no language', language: 'zh', country: 'TW', locale: 'tw', page: 'zh-TW' },
  { chosen: '', language: 'zh', country: 'CN', locale: 'cn', page: 'zh-CN' },
  { chosen: '', language: 'zh', country: 'HK', locale: 'zh', page: 'en' },
  { chosen: '', language: 'it', country: 'IT', locale: 'it', page: 'en' },
  { chosen: '', language: '', country: '', locale: 'en', page: 'en' },
])(
  'speaks "$locale" when the player chose "$chosen" on a device in $language, $country',
  async ({ chosen, language, country, locale, page }) => {
    localStorage.setItem('language', chosen);
    vi.spyOn(Device, 'locales').mockReturnValue([{ language, country }]);
    await chooseLanguage();
    expect(Translator.locale).toBe(locale);
    expect(document.documentElement.lang).toBe(page);
  },
);

it.each([
  ['vizevoruzez://eatting/42', '42'],
  ['vizevoruzez://eatting/gifticonId/42', '42'],
  ['https://glacette.example/?gifticonId=123456789012345&a=1', '123456789012345'],
  ['https://glacette.example/?gifticonId=', ''],
  ['vizevoruzez://eatting/../admin', '..'],
  ['https://glacette.example/', undefined],
])('finds the gift in %s', (url, gift) => {
  expect(giftIn(url)).toBe(gift);
});
