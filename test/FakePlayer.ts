import type { Player } from '../src/platform/contract';

/** A player whose loading and ending the test decides. */
export class FakePlayer implements Player {
  static opened: FakePlayer[] = [];

  static open = (source: string, onLoaded?: (error?: Error) => void) => {
    const player = new FakePlayer(source, onLoaded);
    FakePlayer.opened.push(player);
    return player;
  };

  volume = 1;
  isReleased = false;
  private loaded = false;
  private wish: ((played: boolean) => void) | null = null;

  constructor(
    readonly source: string,
    private readonly onLoaded?: (error?: Error) => void,
  ) {}

  load(error?: Error) {
    this.loaded = !error;
    this.onLoaded?.(error);
  }

  end(played = true) {
    const { wish } = this;
    this.wish = null;
    wish?.(played);
  }

  isLoaded = () => this.loaded;
  isPlaying = () => this.loaded && this.wish !== null;
  play = (onEnd: (played: boolean) => void = () => {}) => {
    this.wish = onEnd;
  };
  pause = () => {};
  stop = () => this.end(false);
  setLoop = () => {};
  setVolume = (volume: number) => {
    this.volume = volume;
  };
  release = () => {
    this.stop();
    this.isReleased = true;
  };
}
