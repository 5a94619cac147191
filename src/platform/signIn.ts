import type * as Contract from './contract';
import { Device } from './device';
import { Dialogs } from './dialogs';
import { Http } from './http';
import { API_URL } from './settings';

/** 10.0.2.2 is the computer that an Android emulator runs on. */
const HERE = /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\]|10\.0\.2\.2)(:|$)/;

const NAMES = { google: 'Google', apple: 'Apple' };

interface TestIdentity extends Contract.Identity {
  email: string;
}

/**
 * The providers answer to registered apps only. Until the game is one, a server on this machine
 * lends test accounts, which take the same road.
 */
export const SignIn: Contract.SignIn = {
  available() {
    if (!HERE.test(API_URL)) return [];
    return Device.platform === 'ios' ? ['apple', 'google'] : ['google'];
  },
  async ask(provider) {
    const { identities } = await Http.request<{ identities: TestIdentity[] }>({
      method: 'POST',
      url: `${API_URL}/testIdentities`,
      body: { type: provider === 'google' ? 'android' : provider },
    });
    return new Promise((resolve) =>
      Dialogs.show({
        title: NAMES[provider],
        buttons: identities.map(({ email, token, nonce }) => ({
          text: email,
          onPress: () => resolve({ token, nonce }),
        })),
        onDismiss: () => resolve(null),
      }),
    );
  },
};
