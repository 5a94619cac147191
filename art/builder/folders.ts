import { fileURLToPath } from 'node:url';

const inArt = (path: string): string => fileURLToPath(new URL(`../${path}`, import.meta.url));

/** Where all that is made lies. The app imports it from there; git ignores it. */
export const BUILT = inArt('../src/assets');
export const FONTS = `${BUILT}/fonts`;
export const SHEETS = inArt('sheets/out');
export const COVERED = inArt('covered.md');
