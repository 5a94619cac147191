import type * as Contract from './contract';

/** For texts of the platform itself, which doesn't know the player's language. */
export const ANY_LANGUAGE =
  'Ownglyph_minini-Rg, NatsuzemiMaruGothic-Black, GenSenRounded2TW-B, Mitr-Medium';

export const Fonts: Contract.Fonts = {
  /** A family comes in several files. The browser fetches those that the text needs. */
  async load(family, text) {
    await document.fonts?.load(`20px "${family}"`, text).catch(() => []);
  },
};
