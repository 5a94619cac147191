import type * as Contract from './contract';

const held = new Set<string>();

/** A phone runs the game once. */
export const Tabs: Contract.Tabs = {
  hold(name) {
    held.add(name);
    return () => held.delete(name);
  },
  isHeld: async (name) => held.has(name),
};
