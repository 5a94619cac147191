import { type AudioPlayer, createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { Platform } from 'react-native';
import { AudioCache } from './audioCache';
import type * as Contract from './contract';

const files = require.context('../assets/sounds', false, /\.mp3$/);

const isRemote = (source: string) => /^https?:/.test(source);
/** Of a remote sound, on this phone. */
const isCopy = (source: string) => source.startsWith('file:');

class PhonePlayer implements Contract.Player {
  private player: AudioPlayer | null = null;
  private path = '';
  private onEnd: ((played: boolean) => void) | null = null;
  private isWanted = false;
  private hasLoaded = false;
  private released = false;
  private loop = false;
  private volume = 1;

  constructor(
    source: string,
    private readonly onLoaded?: (error?: Error) => void,
  ) {
    if (isRemote(source)) {
      AudioCache.getOrDownloadCachedAudio(source).then(
        (path) => this.open(path),
        () => this.open(source),
      );
    } else this.open(isCopy(source) ? source : files(`./${source}`));
  }

  isLoaded() {
    return this.hasLoaded;
  }

  isPlaying() {
    return this.player?.playing ?? false;
  }

  play(onEnd?: (played: boolean) => void) {
    this.finish(false);
    if (this.released) return onEnd?.(false);
    this.onEnd = onEnd ?? null;
    this.isWanted = true;
    if (this.hasLoaded) this.player?.play();
  }

  pause() {
    this.isWanted = false;
    this.player?.pause();
  }

  stop() {
    this.player?.pause();
    this.player?.seekTo(0).catch(() => {});
    this.finish(false);
  }

  setLoop(loop: boolean) {
    this.loop = loop;
    if (this.player) this.player.loop = loop;
  }

  setVolume(volume: number) {
    this.volume = volume;
    if (this.player) this.player.volume = volume;
  }

  release() {
    if (this.released) return;
    this.stop();
    this.released = true;
    this.hasLoaded = false;
    this.player?.remove();
    // Else Android keeps its decoder until the script's memory is cleared.
    this.player?.release();
    this.player = null;
    AudioCache.unpin(this.path);
  }

  private open(source: string | number) {
    if (this.released) return;
    this.path = String(source);
    AudioCache.pin(this.path);
    const player = createAudioPlayer(source);
    player.loop = this.loop;
    player.volume = this.volume;
    player.addListener('playbackStatusUpdate', ({ isLoaded, didJustFinish, error }) => {
      if (this.released) return;
      if (error) this.fail(new Error(error));
      else if (isLoaded) this.load();
      if (didJustFinish && !this.loop) {
        // On Android it still wants to play, and would begin anew.
        player.pause();
        player.seekTo(0).catch(() => {});
        this.finish(true);
      }
    });
    this.player = player;
  }

  private load() {
    if (this.hasLoaded) return;
    this.hasLoaded = true;
    this.onLoaded?.();
    if (this.isWanted) this.player?.play();
  }

  private fail(error: Error) {
    if (!this.hasLoaded) this.onLoaded?.(error);
    this.finish(false);
  }

  private finish(played: boolean) {
    const { onEnd } = this;
    this.onEnd = null;
    this.isWanted = false;
    onEnd?.(played);
  }
}

export const Sounds: Contract.Sounds = {
  open: (source, onLoaded) => new PhonePlayer(source, onLoaded),
  letOthersPlay(others) {
    if (Platform.OS !== 'ios') return;
    const interruptionMode = others ? 'mixWithOthers' : 'doNotMix';
    setAudioModeAsync({ playsInSilentMode: false, interruptionMode }).catch(console.warn);
  },
};
