/**
 * The modules `images` and `sounds`, through which the game reaches its files: only what a module
 * imports by its full name is packed into the app.
 */
import type { Job } from './builder/job.ts';
import { fileOf, IMAGE_INDEX } from './pictures/image-index.ts';
import { pictures } from './pictures/index.ts';
import { sounds } from './sounds/index.ts';

const maker = new URL('./builder/text.ts', import.meta.url).href;

/** A module that exports a record of files. Each is imported once, however many names it has. */
const fileList = (name: string, files: [key: string, file: string][]): Job => ({
  file: `${name}.ts`,
  recipe: () => {
    const all = [...new Set(files.map(([, file]) => file))];
    const imports = all.map((file, i) => `import f${i} from './${name}/${file}';`);
    const entries = files.map(([key, file]) => `  '${key}': f${all.indexOf(file)},`);
    return [...imports, `export const ${name} = {`, ...entries, '};', ''].join('\n');
  },
  maker,
  cost: 0,
});

const drawn = new Set(pictures.map(({ file }) => file));

const images = IMAGE_INDEX.flatMap(({ keys }) => keys).map((key): [string, string] => {
  const file = fileOf(key);
  return [key, drawn.has(`images/${file}`) ? file : fileOf('Empty')];
});

export const fileLists: Job[] = [
  fileList('images', images),
  fileList(
    'sounds',
    sounds.map(({ file }) => [file, file]),
  ),
];
