/** `npm run covered` counts which pictures of the image index are drawn, and writes covered.md. */
import { writeFileSync } from 'node:fs';
import { COVERED } from './builder/folders.ts';
import { fileOf, IMAGE_INDEX } from './pictures/image-index.ts';
import { pictures } from './pictures/index.ts';

const drawn = new Set(pictures.map((picture) => picture.file));
const isDrawn = (key: string) => drawn.has(`images/${fileOf(key)}`);

/** Twelve frames of one effect become one entry. */
const shortened = (keys: string[]): string => {
  const series = new Map<string, number>();
  for (const key of keys) {
    const name = key.replace(/\d+/, '…');
    series.set(name, (series.get(name) ?? 0) + 1);
  }
  const once = keys.filter((key) => series.get(key.replace(/\d+/, '…')) === 1);
  const rows = [...series].filter(([, count]) => count > 1);
  return [...once, ...rows.map(([name, count]) => `${name} (${count})`)].join(', ');
};

const folders = IMAGE_INDEX.map(({ folder, keys }) => ({
  name: folder || '(top)',
  all: keys.length,
  missing: keys.filter((key) => !isDrawn(key)),
}));

const total = folders.reduce((sum, { all }) => sum + all, 0);
const missing = folders.reduce((sum, folder) => sum + folder.missing.length, 0);

const table = folders.map(
  (folder) =>
    `| ${folder.name} | ${folder.all} | ${folder.all - folder.missing.length} | ${folder.missing.length} |`,
);

const lists = folders
  .filter((folder) => folder.missing.length > 0)
  .map((folder) => `- **${folder.name}**: ${shortened(folder.missing)}`);

writeFileSync(
  COVERED,
  `# What is drawn already

${total - missing} of the ${total} keys of the game's image index have their picture. \`npm run covered\` counts anew.

| folder | keys | drawn | missing |
| --- | --- | --- | --- |
${table.join('\n')}

## Missing

"…" stands for a number, and the number behind it says how many there are.

${lists.join('\n')}
`,
);

console.log(`${total - missing} of ${total}`);
