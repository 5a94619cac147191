import { type AudioPlayer, createAudioPlayer } from 'expo-audio';
import type * as Contract from './contract';

const files = require.context('../assets/sounds', false, /\.mp3$/);

const sourceOf = (source: string) =>
  /^(https?|file):/.test(source) ? { uri: source } : files(`./${source}`);

class PhonePlayer implements Contract.Player {
  private player: AudioPlayer | null;
  private wish: ((played: boolean) => void) | null = null;

  constructor(source: string, onLoaded?: (error?: Error) => void) {
    const player = createAudioPlayer(sourceOf(source));
    this.player = player;
    let loaded = false;
    player.addListener('playbackStatusUpdate', (status) => {
      if (status.isLoaded && !loaded) {
        loaded = true;
        onLoaded?.();
      }
      if (status.didJustFinish && !player.loop) this.end(true);
    });
  }

  isLoaded() {
    return this.player?.isLoaded ?? false;
  }

  isPlaying() {
    return this.player?.playing ?? false;
  }

  play(onEnd: (played: boolean) => void = () => {}) {
    if (!this.player) return onEnd(false);
    this.end(false);
    this.wish = onEnd;
    this.player.play();
  }

  pause() {
    this.player?.pause();
  }

  stop() {
    this.player?.pause();
    this.player?.seekTo(0);
    this.end(false);
  }

  setLoop(loop: boolean) {
    if (this.player) this.player.loop = loop;
  }

  setVolume(volume: number) {
    if (this.player) this.player.volume = volume;
  }

  release() {
    this.stop();
    this.player?.remove();
    this.player = null;
  }

  private end(played: boolean) {
    const { wish } = this;
    this.wish = null;
    wish?.(played);
  }
}

export const Sounds: Contract.Sounds = {
  open: (source, onLoaded) => new PhonePlayer(source, onLoaded),
};
