import { createContext, type ReactNode, useContext } from 'react';

export interface Track {
  /** A shipped file's name, or a whole address when `type` is "url". */
  fileName: string;
  type?: 'bundle' | 'url';
  /** Runs once: when the track has loaded, or has failed to. */
  onEnd?: () => void;
}

/** The one looping piece of music. */
export interface Music {
  /** Replaces the track without starting it. */
  loadBgm(track: Track): void;
  loadAndPlayBgm(track: Track & { delay?: number }): Promise<void>;
  playHomeBgm(): void;
  /** Follows the player's music switch. A track that is still loading starts when it has loaded. */
  playBgm(): void;
  stopBgm(): void;
  releaseBgm(): void;
  setBgmVolume(volume: number): void;
  /** After the music switch has changed. */
  refreshBgmSetting(): Promise<void>;
}

const silence: Music = {
  loadBgm: ({ onEnd }) => onEnd?.(),
  loadAndPlayBgm: async ({ onEnd }) => onEnd?.(),
  playHomeBgm: () => {},
  playBgm: () => {},
  stopBgm: () => {},
  releaseBgm: () => {},
  setBgmVolume: () => {},
  refreshBgmSetting: async () => {},
};

export const SoundContext = createContext(silence);

export const useMusic = () => useContext(SoundContext);

export const SoundContextProvider = ({ children }: { children: ReactNode }) => (
  <SoundContext value={silence}>{children}</SoundContext>
);
