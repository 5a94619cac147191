import { Keyboard as PhoneKeyboard } from 'react-native';
import type * as Contract from './contract';

export const Keyboard: Contract.Keyboard = {
  onShow(listener) {
    const subscription = PhoneKeyboard.addListener('keyboardDidShow', (event) =>
      listener(event.endCoordinates.screenY),
    );
    return () => subscription.remove();
  },
  onHide(listener) {
    const subscription = PhoneKeyboard.addListener('keyboardDidHide', listener);
    return () => subscription.remove();
  },
  dismiss: () => PhoneKeyboard.dismiss(),
};
