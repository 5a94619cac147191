import type * as Contract from './contract';

/** Phones show the picture of their own until the first drawing. */
export const Splash: Contract.Splash = { isUp: () => false, hide() {} };
