import { shareAsync } from 'expo-sharing';
import { Share as PhoneShare } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type * as Contract from './contract';

export const Share: Contract.Share = {
  text: (message, url) =>
    PhoneShare.share({ message: url ? `${message}\n${url}` : message }).then(
      () => true,
      () => false,
    ),
  capture: (view) => captureRef(view, { format: 'png', quality: 1 }),
  file: (address) =>
    shareAsync(address, { mimeType: 'image/png' }).then(
      () => true,
      () => false,
    ),
};
