import type * as Contract from './contract';

export const AudioCache: Contract.AudioCache = {
  getOrDownloadCachedAudio: async (url) => url,
  pin() {},
  unpin() {},
  async clean() {},
};
