import type * as Contract from './contract';

/** A browser keeps what it fetched by itself: asking for a sound ahead of a show is enough. */
export const AudioCache: Contract.AudioCache = {
  async getOrDownloadCachedAudio(url) {
    await fetch(url).catch(() => {});
    return url;
  },
  pin() {},
  unpin() {},
  async clean() {},
};
