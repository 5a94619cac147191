import type { LunchInfo } from '../../../api/LunchInfo';
import { Translator } from '../../../i18n/Translator';

/** With the canteen's own texts as the player reads them. English ones are there from the start. */
export const inPlayersLanguage = (info: LunchInfo): LunchInfo => {
  const texts = info.lunchSchool.lunchLiveTranslation?.find(
    ({ languageCode }) => languageCode === Translator.locale,
  );
  if (!texts) return info;
  const { languageCode, ...own } = texts;
  return { ...info, lunchSchool: { ...info.lunchSchool, ...own } };
};
