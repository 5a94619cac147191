import type * as Contract from '../src/platform/contract';

/** Tests are silent: every sound loads in no time and is over at once. */
export const Sounds: Contract.Sounds = {
  open(_, onLoaded) {
    queueMicrotask(() => onLoaded?.());
    return {
      isLoaded: () => true,
      isPlaying: () => false,
      play: (onEnd) => onEnd?.(true),
      pause: () => {},
      stop: () => {},
      setLoop: () => {},
      setVolume: () => {},
      release: () => {},
    };
  },
  ahead: () => () => {},
  letOthersPlay() {},
};
