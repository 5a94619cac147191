import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const read = (path: string): string => {
  const file = fileURLToPath(new URL(`../../${path}`, import.meta.url));
  return existsSync(file) ? readFileSync(file, 'utf8') : '';
};

/** The Chinese characters of all that the game says in a language, each once. */
export const usedIn = (language: string): string => {
  const texts = [
    read(`src/i18n/${language}.ts`),
    read(`server/languages/${language}.names.json`),
    read(`server/languages/${language}.chat.json`),
  ].join('');
  return [...new Set(texts.match(/\p{Script=Han}/gu))].sort().join('');
};
