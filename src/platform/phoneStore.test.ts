import { beforeEach, expect, it, vi } from 'vitest';
import { lock, phone, plain, resetPhone, secrets } from '../../test/safePlace';

vi.mock('@react-native-async-storage/async-storage', async () => ({
  default: (await import('../../test/safePlace')).AsyncStorage,
}));
vi.mock('expo-secure-store', async () => (await import('../../test/safePlace')).SecureStore);

beforeEach(resetPhone);

// The browsers' twin would come without the ending.
const openStore = async () => (await import('./store.ts')).Store;

it('keeps the login apart, and tells nobody that there is none while the phone holds it back', async () => {
  const Store = await openStore();
  await Store.set('uidToken', 'mine');
  await Store.set('language', 'ko');
  expect([[...secrets], [...plain]]).toEqual([[['uidToken', 'mine']], [['language', 'ko']]]);
  lock(true);
  await expect(Store.get('uidToken')).rejects.toThrow();
  expect(await Store.get('language')).toBe('ko');
});

it('keeps a login again that a phone has already, though it takes none', async () => {
  const Store = await openStore();
  secrets.set('uidToken', 'mine');
  phone.takes = false;
  await Store.set('uidToken', 'mine');
  await expect(Store.set('uidToken', 'other')).rejects.toThrow();
  expect(await Store.get('uidToken')).toBe('mine');
});

it('lets a phone whose safe place is broken begin anew, without a secret in the open', async () => {
  const Store = await openStore();
  vi.spyOn(console, 'warn').mockReturnValue();
  lock(true);
  // Whoever signs up is told, and finds the same player with the next try.
  await expect(Store.set('uidToken', 'new')).rejects.toThrow();
  await Store.remove('uidToken');
  expect(await Store.get('uidToken')).toBeNull();
  await Store.set('uidToken', 'new');
  expect([await Store.get('uidToken'), plain.size]).toEqual(['new', 0]);
  lock(false);
  await Store.set('uidToken', 'newer');
  expect([await Store.get('uidToken'), secrets.get('uidToken')]).toEqual(['newer', 'newer']);
});
