/** A text in the languages it has; English stands in for the others. */
export type Words = { en: string; ko?: string; ja?: string; tw?: string };

/** As the client's records carry them: `translations(words, 'name')` gives {languageCode, name}. */
export const translations = <Field extends string>(words: Words, field: Field) =>
  Object.entries(words).map(
    ([languageCode, text]) =>
      ({ languageCode, [field]: text }) as { languageCode: string } & Record<Field, string>,
  );

export const wordsFor = (words: Words, languageCode: string): string =>
  (words as Record<string, string | undefined>)[languageCode] ?? words.en;

/** Puts a name into every language of a text: "Start with {fruit}!". */
export const fill = (text: Words, field: string, name: Words): Words => {
  const filled = Object.entries(text).map(([languageCode, sentence]) => [
    languageCode,
    sentence.replaceAll(`{${field}}`, wordsFor(name, languageCode)),
  ]);
  return Object.fromEntries(filled) as Words;
};
