import { Store } from '../platform/store';

/**
 * The login token is the only way to a player's game: nothing takes its place but another one.
 * Throws when an answer came without it.
 */
export const keepToken = async (loginToken: unknown) => {
  if (typeof loginToken !== 'string' || loginToken === '') {
    throw new Error('The answer holds no login token');
  }
  await Store.set('uidToken', loginToken);
};
