import type { Job } from './builder/job.ts';
import { fileOf, IMAGE_INDEX } from './pictures/image-index.ts';
import { pictures } from './pictures/index.ts';
import { sounds } from './sounds/index.ts';

const STYLE = `
  body { margin: 0 16px 60px; font: 14px system-ui, sans-serif; color: #5a2e33; background: #fff4e6 }
  h2 { margin: 28px 0 10px; font-size: 19px }
  section { display: flex; flex-wrap: wrap; gap: 12px }
  figure { margin: 0; width: 222px }
  figure div { display: flex; border-radius: 10px; overflow: hidden }
  span { flex: 1; height: 110px; padding: 6px; background: #fffdf8 }
  span + span { background: #3d3148 }
  img { width: 100%; height: 100%; object-fit: contain }
  figcaption { padding: 3px 4px; overflow-wrap: anywhere; font-size: 12px }
  nav { position: sticky; top: 0; padding: 10px 0; background: #fff4e6; z-index: 1 }
  input { font: inherit; padding: 6px 12px; width: 260px; border: 2px solid #ff8fab; border-radius: 99px }
  button { font: inherit; padding: 7px 14px; border: 0; border-radius: 99px; background: #ffc9d6; color: inherit }`;

/** Shows only what has the typed letters in its name. */
const SEARCH = `
  document.querySelector('input').oninput = ({ target }) => {
    for (const one of document.querySelectorAll('[data-name]'))
      one.hidden = !one.dataset.name.toLowerCase().includes(target.value.toLowerCase());
  }`;

const figure = (name: string, file: string): string => {
  const picture = `<span><img loading="lazy" src="/${file}"></span>`;
  return `<figure data-name="${name}"><div>${picture}${picture}</div><figcaption>${name}</figcaption></figure>`;
};

const section = (title: string, things: string[]): string =>
  things.length ? `<h2>${title}: ${things.length}</h2><section>${things.join('')}</section>` : '';

/** The page "/gallery.html": every picture on light and on dark, and every sound at a touch. */
export const gallery: Job = {
  file: 'gallery.html',
  recipe: () => {
    const files = pictures.map(({ file }) => file);
    const shipped = IMAGE_INDEX.map(({ folder, keys }) =>
      section(
        folder || 'shipped',
        keys.map((key) => figure(key, `images/${fileOf(key)}`)),
      ),
    );
    const served = (start: string) =>
      files.filter((file) => file.startsWith(start)).map((file) => file.slice(start.length));
    const noises = sounds.map(({ file }) => {
      const path = `/${file.replace(/^hosted\//, '')}`;
      return `<button data-name="${path}" onclick="new Audio('${path}').play()">${path}</button>`;
    });
    return [
      `<!doctype html><meta charset="utf-8"><title>Pictures and sounds</title><style>${STYLE}</style>`,
      '<nav><input type="search" placeholder="Find by name"></nav>',
      section('sounds', noises),
      ...shipped,
      section(
        'named by records',
        served('content/').map((file) => figure(file, `content/${file}`)),
      ),
      section(
        'hosted',
        served('hosted/').map((file) => figure(file, file)),
      ),
      `<script>${SEARCH}</script>\n`,
    ].join('\n');
  },
  maker: new URL('./builder/text.ts', import.meta.url).href,
  cost: 0,
};
