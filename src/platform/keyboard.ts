import { Keyboard as PhoneKeyboard } from 'react-native';
import type * as Contract from './contract';
import { SCREEN_HEIGHT, toStage } from './stage';

export const Keyboard: Contract.Keyboard = {
  onShow(listener) {
    const subscription = PhoneKeyboard.addListener('keyboardDidShow', (event) =>
      listener(Math.min(SCREEN_HEIGHT, toStage(0, event.endCoordinates.screenY).y)),
    );
    return () => subscription.remove();
  },
  onHide(listener) {
    const subscription = PhoneKeyboard.addListener('keyboardDidHide', listener);
    return () => subscription.remove();
  },
  dismiss: () => PhoneKeyboard.dismiss(),
};
