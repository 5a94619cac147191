import { Translator } from './Translator';

/** The name that a server record has in the player's language. */
export const getLangaugeLabel = (
  name: string,
  translations?: readonly { languageCode: string; name: string }[] | null,
) => translations?.find((entry) => entry.languageCode === Translator.locale)?.name ?? name;
