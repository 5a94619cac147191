import { beforeEach, expect, it, vi } from 'vitest';

const plain = new Map<string, string>();
const secrets = new Map<string, string>();
const phone = { isLocked: false };

const unlocked = <Result>(work: () => Result) => {
  if (phone.isLocked) throw new Error('User interaction is not allowed');
  return work();
};
vi.mock('@react-native-async-storage/async-storage', () => ({
  default: {
    getItem: async (key: string) => plain.get(key) ?? null,
    setItem: async (key: string, value: string) => plain.set(key, value),
    removeItem: async (key: string) => plain.delete(key),
  },
}));
vi.mock('expo-secure-store', () => ({
  AFTER_FIRST_UNLOCK: 0,
  getItemAsync: async (key: string) => unlocked(() => secrets.get(key) ?? null),
  setItemAsync: async (key: string, value: string) => unlocked(() => secrets.set(key, value)),
  deleteItemAsync: async (key: string) => unlocked(() => secrets.delete(key)),
}));

beforeEach(() => {
  phone.isLocked = false;
  for (const kept of [plain, secrets]) kept.clear();
});

// The browsers' twin would come without the ending.
const openStore = async () => (await import('./store.ts')).Store;

it('keeps the login apart, and tells nobody that there is none while the phone holds it back', async () => {
  const Store = await openStore();
  await Store.set('uidToken', 'mine');
  await Store.set('language', 'ko');
  expect([[...secrets], [...plain]]).toEqual([[['uidToken', 'mine']], [['language', 'ko']]]);
  phone.isLocked = true;
  await expect(Store.get('uidToken')).rejects.toThrow();
  expect(await Store.get('language')).toBe('ko');
});

it('lets a phone whose safe place is broken begin anew, without a secret in the open', async () => {
  const Store = await openStore();
  vi.spyOn(console, 'warn').mockReturnValue();
  phone.isLocked = true;
  // Whoever signs up is told, and finds the same player with the next try.
  await expect(Store.set('uidToken', 'new')).rejects.toThrow();
  await Store.remove('uidToken');
  expect(await Store.get('uidToken')).toBeNull();
  await Store.set('uidToken', 'new');
  expect([await Store.get('uidToken'), plain.size]).toEqual(['new', 0]);
  phone.isLocked = false;
  await Store.set('uidToken', 'newer');
  expect([await Store.get('uidToken'), secrets.get('uidToken')]).toEqual(['newer', 'newer']);
});
