import { Store } from './store';

const KEY = 'deviceId';

/** Made at the first start and kept. */
export const deviceId = async (): Promise<string> => {
  const known = await Store.get(KEY);
  if (known) return known;
  const id = Array.from({ length: 16 }, () => Math.floor(Math.random() * 16).toString(16)).join('');
  await Store.set(KEY, id);
  return id;
};
