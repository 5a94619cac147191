/**
 * Writes the lists through which the game reaches its shipped pictures, in src/assets/lists: one for the
 * start, and one for each family of screens. Only what a module imports by its full name is packed into the
 * app. `npm start` does it whenever the code has changed.
 */
import { mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { BUILT } from './builder/folders.ts';
import { fileOf, IMAGE_INDEX } from './pictures/image-index.ts';
import { keysOfFamilies } from './pictures/keysOfFamilies.ts';

const project = join(import.meta.dirname, '..');
const screens = join(project, 'src/app/families');
const folder = join(BUILT, 'lists');

const families = Object.fromEntries(
  readdirSync(screens)
    .filter((file) => file !== 'tools.ts')
    .map((file) => [file.replace('.ts', ''), join(screens, file)]),
);

const write = (name: string, keys: readonly string[]) => {
  const files = [...new Set(keys.map(fileOf))];
  const entries = keys.map((key) => `  ${key}: f${files.indexOf(fileOf(key))},`);
  const isStart = name === 'start';
  const lines = [
    ...files.map((file, i) => `import f${i} from '../images/${file}';`),
    ...(isStart ? [] : ["import { images } from './start';"]),
    ...(isStart || name === 'shared' ? [] : ["import './shared';"]),
    isStart ? 'export const images = {' : 'Object.assign(images, {',
    ...entries,
    isStart ? '};\n' : '});\n',
  ];
  writeFileSync(join(folder, `${name}.ts`), lines.join('\n'));
};

mkdirSync(folder, { recursive: true });
const keys = IMAGE_INDEX.flatMap((folder) => folder.keys);
for (const [name, list] of keysOfFamilies(keys, join(project, 'index.ts'), families)) {
  write(name, list);
}
