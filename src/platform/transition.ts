import type * as Contract from './contract';

/** The native navigator does it. */
export const transition: Contract.Transition = (change) => change();
