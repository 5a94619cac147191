/** Where phones keep texts: secrets apart from all else. Both outlast the game. */
export const plain = new Map<string, string>();
export const secrets = new Map<string, string>();
/** What the phone does with secrets. One that is locked does nothing, and some keystores lack a key. */
export const phone = { gives: true, takes: true, deletes: true };
/** An entry that an iPhone can only delete. */
export const BROKEN = 'broken';

export const lock = (isLocked: boolean) => {
  for (const deed of ['gives', 'takes', 'deletes'] as const) phone[deed] = !isLocked;
};

export const resetPhone = () => {
  for (const kept of [plain, secrets]) kept.clear();
  lock(false);
};

const allowed = <Result>(isAllowed: boolean, work: () => Result) => {
  if (!isAllowed) throw new Error('User interaction is not allowed');
  return work();
};

export const AsyncStorage = {
  getItem: async (key: string) => plain.get(key) ?? null,
  setItem: async (key: string, value: string) => plain.set(key, value),
  removeItem: async (key: string) => plain.delete(key),
};

export const SecureStore = {
  AFTER_FIRST_UNLOCK: 0,
  getItemAsync: async (key: string) =>
    allowed(phone.gives && secrets.get(key) !== BROKEN, () => secrets.get(key) ?? null),
  setItemAsync: async (key: string, value: string) =>
    allowed(phone.takes && secrets.get(key) !== BROKEN, () => secrets.set(key, value)),
  deleteItemAsync: async (key: string) => allowed(phone.deletes, () => secrets.delete(key)),
};
