import type * as Contract from './contract';

/** The page links the families; a text drawn before its letters are here would jump. */
export const Fonts: Contract.Fonts = {
  async load(family) {
    await document.fonts.load(`20px "${family}"`).catch(() => []);
  },
};
