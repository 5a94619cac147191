import type { Player, SoundUse } from '../platform/contract';
import { Sounds } from '../platform/sounds';
import { getNavigationStack } from './navigationStack';

/** A one-shot that loads for longer than this would sound after what caused it is over. */
const LOAD_TIMEOUT_MS = 1000;

/** How long a player needs to let go of a file that is opened again. */
const LET_GO_MS = 10;

/** One sound. Open it ahead of time, and release it when its screen closes. */
export class Sound {
  /** How many players hold each sound, and on which screen the last of them was opened. */
  static readonly loadedSounds = new Map<string, { count: number; screen: string }>();

  private static readonly playOnceSounds = new Map<string, Sound>();

  private readonly player: Player;
  private loop = false;
  private isCounted = false;
  private wasReleased = false;

  /** `url` is a shipped file's name ("coin.mp3") or a whole address. */
  constructor(
    readonly url: string,
    onLoaded?: (error?: Error) => void,
    use: SoundUse = 'effect',
  ) {
    this.player = Sounds.open(
      url,
      (error) => {
        if (this.wasReleased) return;
        if (!error) this.count();
        onLoaded?.(error);
      },
      use,
    );
  }

  /**
   * A sound that is playing isn't started again: effects that overlap need several. One that is
   * still loading is dropped, but music, which loops, starts when it has loaded.
   * `onEnd` runs once in every case.
   */
  play(onEnd?: (played: boolean) => void) {
    if (this.wasReleased || !(this.loop || this.isLoaded())) onEnd?.(false);
    else if (this.isPlaying()) onEnd?.(true);
    else this.player.play(onEnd);
  }

  stop() {
    this.player.stop();
  }

  pause() {
    this.player.pause();
  }

  /** From 0 to 1. */
  setVolume(volume: number) {
    this.player.setVolume(volume);
  }

  setLoop(loop: boolean) {
    this.loop = loop;
    this.player.setLoop(loop);
  }

  isLoaded() {
    return !this.wasReleased && this.player.isLoaded();
  }

  isPlaying() {
    return !this.wasReleased && this.player.isPlaying();
  }

  release() {
    if (this.wasReleased) return;
    this.wasReleased = true;
    if (this.isCounted) this.uncount();
    this.player.release();
  }

  private count() {
    this.isCounted = true;
    const { count } = Sound.loadedSounds.get(this.url) ?? { count: 0 };
    Sound.loadedSounds.set(this.url, { count: count + 1, screen: Sound.getCurrentScreen() });
  }

  private uncount() {
    const entry = Sound.loadedSounds.get(this.url);
    if (entry && entry.count > 1) entry.count -= 1;
    else Sound.loadedSounds.delete(this.url);
  }

  static getCurrentScreen() {
    return getNavigationStack().at(-1) ?? 'unknown';
  }

  /** Plays an effect once. The same one, still playing, gives way to it. */
  static async playOnce(url: string, timeLimit = LOAD_TIMEOUT_MS) {
    const start = Date.now();
    const older = Sound.playOnceSounds.get(url);
    if (older) {
      Sound.stopOnce(url);
      await new Promise((resolve) => setTimeout(resolve, LET_GO_MS));
      // A third call came in the meantime.
      if (Sound.playOnceSounds.has(url)) return;
    }
    const done = () => {
      sound.release();
      if (Sound.playOnceSounds.get(url) === sound) Sound.playOnceSounds.delete(url);
    };
    const onLoaded = (error?: Error) => {
      const isLate = timeLimit > 0 && Date.now() - start > timeLimit;
      if (error || isLate) done();
      else sound.play(done);
    };
    const sound = new Sound(url, onLoaded, 'now');
    Sound.playOnceSounds.set(url, sound);
  }

  static stopOnce(url: string) {
    Sound.playOnceSounds.get(url)?.release();
    Sound.playOnceSounds.delete(url);
  }
}
