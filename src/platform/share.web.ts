import type * as Contract from './contract';

const share = async (data: ShareData) => {
  if (!navigator.canShare?.(data)) return false;
  return navigator.share(data).then(
    () => true,
    () => false,
  );
};

export const Share: Contract.Share = {
  text: (text, url) => share({ text, url }),
  async capture() {
    throw new Error('no picture could be taken');
  },
  file: async () => false,
};
