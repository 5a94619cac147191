import { Share as PhoneShare } from 'react-native';
import type * as Contract from './contract';

export const Share: Contract.Share = {
  async text(message, url) {
    const { action } = await PhoneShare.share({ message: url ? `${message}\n${url}` : message });
    return action === PhoneShare.sharedAction;
  },
  async capture() {
    throw new Error('no picture could be taken');
  },
  file: async () => false,
};
