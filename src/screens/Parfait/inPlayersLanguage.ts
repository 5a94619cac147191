import type { ParfaitInfo } from '../../api/ParfaitInfo';
import { Translator } from '../../i18n/Translator';

/** With the café's own texts as the player reads them. English ones are there from the start. */
export const inPlayersLanguage = (info: ParfaitInfo): ParfaitInfo => {
  const texts = info.parfaitTheme.parfaitLiveTranslation?.find(
    ({ languageCode }) => languageCode === Translator.locale,
  );
  if (!texts) return info;
  const { languageCode, ...own } = texts;
  return { ...info, parfaitTheme: { ...info.parfaitTheme, ...own } };
};
