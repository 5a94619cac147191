import { Linking } from 'react-native';
import type * as Contract from './contract';

export const Links: Contract.Links = {
  onOpen(listener) {
    Linking.getInitialURL().then((url) => url && listener(url), console.warn);
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  forget() {},
};
