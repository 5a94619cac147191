import { Translator } from './Translator';

/** The player's language among the translations of a record, if it has one. */
export const translationOf = <Entry extends { languageCode: string }>(
  entries: readonly Entry[] | null | undefined,
): Entry | undefined => entries?.find(({ languageCode }) => languageCode === Translator.locale);
