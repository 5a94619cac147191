import { existsSync, readFileSync } from 'node:fs';
import { dirname, join, sep } from 'node:path';
import { BUILT } from '../builder/folders.ts';

const ENDINGS = ['.ts', '.tsx', '.web.ts', '.web.tsx'];

const GAME = dirname(BUILT) + sep;

/** Of the game: what is built names every key. */
const isCode = (file: string) =>
  file.startsWith(GAME) && !file.startsWith(BUILT + sep) && existsSync(file);

/** What a file imports of the game's own, when it is loaded. An `import()` comes later. */
const importsOf = (file: string, code: string): string[] =>
  [...code.matchAll(/^(?:import|export|\}) (?!type).*?'(\.[^']+)';$/gm)].flatMap(([, path = '']) =>
    ENDINGS.map((ending) => join(dirname(file), path) + ending).filter(isCode),
  );

/** Shorter ones would fit anything. */
const TELLING = 8;

/** Whether a key stands in any of these files or of those that they import, whole or as `catch${n}Soft`. */
const namedFrom = (entry: string): ((key: string) => boolean) => {
  const words = new Set<string>();
  const patterns: RegExp[] = [];
  const files = new Set([entry]);
  for (const file of files) {
    const code = readFileSync(file, 'utf8');
    for (const [word] of code.matchAll(/\w+/g)) words.add(word);
    for (const [, start = '', end = ''] of code.matchAll(/`(\w*)\$\{\w+\}(\w*)`/g)) {
      if ((start + end).length >= TELLING) patterns.push(new RegExp(`^${start}\\w+${end}$`));
    }
    for (const imported of importsOf(file, code)) files.add(imported);
  }
  return (key) => words.has(key) || patterns.some((pattern) => pattern.test(key));
};

/**
 * Which family of screens needs which shipped picture: that whose code names its key. What the start names
 * is in its list only, what several families name is in that of `shared`, and the rest is for `tools`.
 */
export const keysOfFamilies = (
  keys: readonly string[],
  start: string,
  families: { [family: string]: string },
): Map<string, string[]> => {
  const isAtStart = namedFrom(start);
  const named = Object.entries(families).map(([family, file]) => ({
    family,
    needs: namedFrom(file),
  }));
  const lists = new Map<string, string[]>(
    ['start', 'shared', 'tools', ...Object.keys(families)].map((name) => [name, []]),
  );
  for (const key of keys) {
    const [first = 'tools', second] = named
      .filter(({ needs }) => needs(key))
      .map(({ family }) => family);
    lists.get(isAtStart(key) ? 'start' : second ? 'shared' : first)?.push(key);
  }
  return lists;
};
