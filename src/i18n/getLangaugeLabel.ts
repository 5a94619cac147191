import { translationOf } from './translationOf';

/** The name that a server record has in the player's language. */
export const getLangaugeLabel = (
  name: string,
  translations?: readonly { languageCode: string; name: string }[] | null,
) => translationOf(translations)?.name ?? name;
