import type * as Contract from './contract';

/** No provider can answer while no client identifiers are set. */
export const SignIn: Contract.SignIn = {
  available: () => [],
  ask: async () => null,
};
