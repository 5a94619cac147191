import type { LanguageTable } from './Translator';

interface Language {
  /** The `font` of its table, which may not be there: names are written in their owner's letters. */
  font: string;
  load: () => Promise<LanguageTable>;
}

const MAIN = 'Ownglyph_minini-Rg';

/** What the game speaks besides English, by the code that players' records hold. */
export const languages: { readonly [code: string]: Language } = {
  ko: { font: MAIN, load: async () => (await import('./ko')).ko },
};
