import { BackHandler } from 'react-native';
import { BackHandlers } from './BackHandlers';
import type * as Contract from './contract';

const handlers = new BackHandlers();

export const Back: Contract.Back = {
  handle(handler) {
    const off = handlers.add(handler);
    // Each by itself, so that they keep their order among the navigator's own handlers.
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => {
      off();
      subscription.remove();
    };
  },
  press: () => handlers.press(),
};
