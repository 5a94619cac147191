import type { Job } from '../builder/job.ts';
import { fileOf, IMAGE_INDEX } from './image-index.ts';
import { pictures } from './index.ts';

/**
 * The module through which the game reaches its shipped pictures: only what a module imports by its
 * full name is packed into the app. A key whose picture isn't drawn yet gets the empty one.
 */
export const imageModule: Job = {
  file: 'images.ts',
  recipe: () => {
    const drawn = new Set(pictures.map(({ file }) => file));
    const fileOfKey = (key: string) =>
      drawn.has(`images/${fileOf(key)}`) ? fileOf(key) : fileOf('Empty');

    const keys = IMAGE_INDEX.flatMap((folder) => folder.keys);
    const files = [...new Set(keys.map(fileOfKey))];
    return [
      ...files.map((file, i) => `import f${i} from './images/${file}';`),
      'export const images = {',
      ...keys.map((key) => `  ${key}: f${files.indexOf(fileOfKey(key))},`),
      '};\n',
    ].join('\n');
  },
  maker: new URL('../builder/text.ts', import.meta.url).href,
  cost: 0,
};
