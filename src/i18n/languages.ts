import type { LanguageTable } from './Translator';

interface Language {
  /** The `font` of its table, which may not be there: names are written in their owner's letters. */
  font: string;
  load: () => Promise<LanguageTable>;
}

const MAIN = 'Ownglyph_minini-Rg';
const ROUND = 'NatsuzemiMaruGothic-Black';
const SLIM = 'Mitr-Medium';

/** What the game speaks besides English, by the code that players' records hold. */
export const languages: { readonly [code: string]: Language } = {
  ko: { font: MAIN, load: async () => (await import('./ko')).ko },
  ja: { font: ROUND, load: async () => (await import('./ja')).ja },
  tw: { font: 'GenSenRounded2TW-B', load: async () => (await import('./tw')).tw },
  th: { font: SLIM, load: async () => (await import('./th')).th },
  vi: { font: SLIM, load: async () => (await import('./vi')).vi },
  es: { font: ROUND, load: async () => (await import('./es')).es },
  pt: { font: ROUND, load: async () => (await import('./pt')).pt },
  id: { font: MAIN, load: async () => (await import('./id')).id },
  ms: { font: MAIN, load: async () => (await import('./ms')).ms },
  cn: { font: MAIN, load: async () => (await import('./cn')).cn },
  ar: { font: MAIN, load: async () => (await import('./ar')).ar },
  de: { font: MAIN, load: async () => (await import('./de')).de },
  fr: { font: MAIN, load: async () => (await import('./fr')).fr },
  pl: { font: MAIN, load: async () => (await import('./pl')).pl },
  ru: { font: MAIN, load: async () => (await import('./ru')).ru },
  tr: { font: MAIN, load: async () => (await import('./tr')).tr },
};
