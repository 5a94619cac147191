import type * as Contract from './contract';
import { untilAnswered } from './untilAnswered';

/** For texts of the platform itself, which doesn't know the player's language. */
export const ANY_LANGUAGE =
  'Ownglyph_minini-Rg, NatsuzemiMaruGothic-Black, GenSenRounded2TW-B, Mitr-Medium';

const nameOf = ({ family, unicodeRange }: FontFace) => `${family} ${unicodeRange}`;

/** Browsers never ask again for letters that have failed, nor for a stylesheet: but for those of a new one. */
const renew = async () => {
  const asked = [...document.fonts].filter(({ status }) => status !== 'unloaded').map(nameOf);
  const old = document.querySelector<HTMLLinkElement>('link[href*="fonts.css"]');
  if (!old) return;
  const link = old.cloneNode() as HTMLLinkElement;
  // Under the same address, Chromium would take the old one's failures along.
  link.href = `${old.href.split('?')[0]}?${Date.now()}`;
  await new Promise((resolve, reject) => {
    link.onload = resolve;
    link.onerror = (error) => {
      link.remove();
      reject(error);
    };
    old.before(link);
  });
  old.remove();
  const wanted = [...document.fonts].filter((face) => asked.includes(nameOf(face)));
  await Promise.all(wanted.map((face) => face.load()));
};

const isWhole = () =>
  document.fonts.size > 0 && [...document.fonts].every(({ status }) => status !== 'error');

let isMending = false;
const mend = async () => {
  if (isMending) return;
  isMending = true;
  while (!isWhole()) await untilAnswered(renew);
  isMending = false;
};

// Jsdom has none.
document.fonts?.addEventListener('loadingerror', mend);

export const Fonts: Contract.Fonts = {
  /** A family comes in several files. The browser fetches those that the text needs. */
  async load(family, text) {
    await document.fonts?.load(`20px "${family}"`, text).catch(() => []);
    if (document.fonts) mend();
  },
};
