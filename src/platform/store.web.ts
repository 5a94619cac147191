import type * as Contract from './contract';

/** What a browser refuses to keep (private windows, a full disk) lasts at least until the page closes. */
const unsaved = new Map<string, string>();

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
};
