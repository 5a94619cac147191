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
  { chosen: 'ja', language: 'zh', country: 'TW', locale: 'ja' },
  { chosen: 'no language', language: 'zh', country: 'TW', locale: 'tw' },
  { chosen: '', language: 'zh', country: 'CN', locale: 'cn' },
  { chosen: '', language: 'zh', country: 'HK', locale: 'zh' },
  { chosen: '', language: 'it', country: 'IT', locale: 'it' },
  { chosen: '', language: '', country: '', locale: 'en' },
])(
  'speaks "$locale" when the player chose "$chosen" on a device in $language, $country',
  async ({ chosen, language, country, locale }) => {
    localStorage.setItem('language', chosen);
    vi.spyOn(Device, 'locales').mockReturnValue([{ language, country }]);
    await chooseLanguage();
    expect(Translator.locale).toBe(locale);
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
