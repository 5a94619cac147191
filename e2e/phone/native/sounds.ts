import type { Clock } from '../Clock.ts';
import { Listened } from './Listened.ts';

/** Of every sound, in ms. */
const LENGTH = 400;

/** Plays nothing, but `heard` names what a player would have heard. */
export const createSounds = (clock: Clock, nameOf: (address: string) => string) => {
  const heard: string[] = [];

  /**
   * As on Android: without a source it never loads, and at its end it still wants to play, so that it
   * begins anew as soon as it is sent back to its start. Once released, it takes no call.
   */
  class AudioPlayer extends Listened {
    isLoaded = false;
    playing = false;
    loop = false;
    volume = 1;
    private readonly name: string = '';
    private isWanted = false;
    private hasEnded = false;
    private isReleased = false;
    private end = 0;

    constructor(source?: { uri?: string } | string) {
      super();
      const address = typeof source === 'object' ? source.uri : source;
      if (!address) return;
      this.name = nameOf(address);
      clock.after(50, () => {
        this.isLoaded = true;
        this.tell();
      });
    }

    play() {
      this.check();
      this.isWanted = true;
      if (this.isLoaded && !this.playing && !this.hasEnded) this.begin();
    }

    pause() {
      this.check();
      this.isWanted = false;
      this.stop();
    }

    async seekTo() {
      this.check();
      if (!this.hasEnded) return;
      this.hasEnded = false;
      if (this.isWanted) this.begin();
    }

    remove() {
      this.check();
    }

    release() {
      this.check();
      this.stop();
      this.isReleased = true;
      this.removeAllListeners('playbackStatusUpdate');
    }

    private check() {
      if (this.isReleased) throw new Error(`${this.name} was released`);
    }

    private stop() {
      this.playing = false;
      clock.cancel(this.end);
    }

    private begin() {
      heard.push(this.name);
      this.playing = true;
      if (this.loop) return;
      this.end = clock.after(LENGTH, () => {
        this.playing = false;
        this.hasEnded = true;
        this.tell({ didJustFinish: true });
      });
    }

    private tell(more: object = {}) {
      const { isLoaded, playing } = this;
      this.emit('playbackStatusUpdate', { isLoaded, playing, didJustFinish: false, ...more });
    }
  }

  return { heard, AudioPlayer };
};
