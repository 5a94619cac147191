import type * as Contract from './contract';

/** Phones have no such keys. */
export const Arrows: Contract.Arrows = { handle: () => () => {} };
