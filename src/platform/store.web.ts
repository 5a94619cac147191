import type * as Contract from './contract';

/** What a browser refuses to keep (private windows, a full disk) lasts at least until the page closes. */
const unsaved = new Map<string, string>();

const savedKeys = () => {
  try {
    return Object.keys(localStorage);
  } catch {
    return [];
  }
};

export const Store: Contract.Store = {
  async get(key) {
    try {
      return unsaved.get(key) ?? localStorage.getItem(key);
    } catch {
      return null;
    }
  },
  async set(key, value) {
    try {
      localStorage.setItem(key, value);
      unsaved.delete(key);
    } catch {
      unsaved.set(key, value);
    }
  },
  async remove(key) {
    unsaved.delete(key);
    try {
      localStorage.removeItem(key);
    } catch {
      // Nothing was kept.
    }
  },
  doWithout() {},
  keys: async (start) =>
    [...new Set([...savedKeys(), ...unsaved.keys()])].filter((key) => key.startsWith(start)),
};
