import { en } from './en';
import { languages } from './languages';

type English = typeof en;
export type TextKey = keyof English;

/** Texts that some languages have and English lacks. Nothing asks for them. */
type LeftOver =
  | 'iceCreamShop'
  | 'randomPrize'
  | 'boxOpen'
  | 'selecting'
  | 'selectComplete'
  | 'GlobalMissionReward';

/** One language. What it lacks is shown in English. */
export type LanguageTable = { readonly [Key in TextKey | LeftOver]?: Entry };
type Entry = string | { one: string; other: string };

/** The names in a text's %{name} places. */
type Places<Text> = Text extends { other: infer Other }
  ? Places<Other> | 'count'
  : Text extends `${string}%{${infer Name}}${infer Rest}`
    ? Name | Places<Rest>
    : never;

/** Keys whose text needs no values: what a view that is given any key can show. */
export type PlainKey = {
  [Key in TextKey]: [Places<English[Key]>] extends [never] ? Key : never;
}[TextKey];

type Values<Key extends TextKey> = Record<Places<English[Key]>, string | number> & {
  /** Looks the text up in this language instead of the player's. */
  locale?: string;
};

type Rest<Key extends TextKey> = [Places<English[Key]>] extends [never]
  ? [values?: { locale?: string }]
  : [values: Values<Key>];

/** English is always there. Of every other language there is only its font until it is loaded. */
const tables: { [locale: string]: LanguageTable | undefined } = { en, ...languages };

const t = <Key extends TextKey>(key: Key, ...[values]: Rest<Key>): string => {
  const given: Record<string, string | number | undefined> = { ...values };
  const entry = tables[given.locale ?? Translator.locale]?.[key] ?? en[key];
  const text = typeof entry === 'string' ? entry : given.count === 1 ? entry.one : entry.other;
  return text.replace(/%\{(\w+)\}/g, (_, name) => String(given[name] ?? ''));
};

/**
 * Every text on screen comes from here, in English while the language's table is on its way. A change
 * of `locale` redraws nothing: restart the game.
 */
export const Translator = {
  locale: 'en',
  t,
  translate: t,
  hasTable: (locale: string) => Object.hasOwn(tables, locale),
  /** Fetches the language's table, if it has one. */
  load: async (locale: string) => {
    if (Object.hasOwn(languages, locale)) tables[locale] = await languages[locale]?.load();
  },
};
