import type * as Contract from './contract';

/** The page links the families; a text drawn before its letters are here would jump. */
export const Fonts: Contract.Fonts = {
  async load(family) {
    await document.fonts?.load(`20px "${family}"`).catch(() => []);
  },
};

/** For texts of the platform itself, which doesn't know the player's language. */
export const ANY_LANGUAGE =
  'Ownglyph_minini-Rg, NatsuzemiMaruGothic-Black, GenSenRounded2TW-B, Mitr-Medium';
