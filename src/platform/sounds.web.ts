import type * as Contract from './contract';
import type { Errand } from './Errand';
import { Http } from './http';
import { Listeners } from './Listeners';
import { Line } from './line';

/** Decoded music takes megabytes: only effects stay in memory after their players are released. */
const KEPT_SECONDS = 8;
/** Sound that breaks off at once clicks. */
const FADE = 0.01;

/** A sound, and how many players hold it while it is on its way. */
interface Coming {
  errand: Errand<AudioBuffer>;
  players: number;
}

const sounds = new Map<string, Coming>();

const addressOf = (source: string) => (/^(https?:|\/)/.test(source) ? source : `/sounds/${source}`);

const fetchBuffer = async (address: string, signal: AbortSignal) => {
  const data = await Http.download(address, signal);
  return new OfflineAudioContext(2, 1, 44_100).decodeAudioData(data);
};

type Use = Contract.SoundUse | Contract.SoundAhead;

const purposeOf = (use: Use) => (use === 'now' ? 'effect' : use);

const ask = (address: string, use: Use) => {
  const errand = Line.later(purposeOf(use), (signal) => fetchBuffer(address, signal));
  const sound = { errand, players: 0 };
  const forget = () => {
    if (sounds.get(address) === sound) sounds.delete(address);
  };
  sounds.set(address, sound);
  errand.result.then(({ duration }) => duration > KEPT_SECONDS && forget(), forget);
  return sound;
};

/** The returned function lets go of it: what nobody holds any more isn't fetched to its end. */
const load = (address: string, use: Use) => {
  const sound = sounds.get(address) ?? ask(address, use);
  sound.players += 1;
  if (use === 'now') sound.errand.hurry();
  else Line.bringForward(sound.errand, purposeOf(use));
  const letGo = () => {
    sound.players -= 1;
    if (sound.players > 0 || sound.errand.state === 'over') return;
    sounds.delete(address);
    sound.errand.drop();
  };
  return { buffer: sound.errand.result, letGo };
};

/** A browser lets no sound out before the first touch, so there is none to play on until then. */
let context: AudioContext | null = null;
const woken = new Listeners();

const wake = () => {
  if (context?.state === 'running') return;
  const isFirst = context === null;
  try {
    context ??= new AudioContext({ latencyHint: 'interactive' });
  } catch {
    return; // Nothing here can play a sound: the game goes on without.
  }
  context.resume().catch(() => {});
  if (isFirst) woken.tell();
};
// Each browser has its own idea of which of these is the player's wish.
for (const touch of ['pointerdown', 'pointerup', 'touchend', 'click', 'keydown']) {
  window.addEventListener(touch, wake, { capture: true, passive: true });
}

/** Whoever hides the page wants silence. What sounded goes on when they are back. */
document.addEventListener('visibilitychange', () => {
  if (document.hidden) context?.suspend().catch(() => {});
  else if (context) {
    context.resume().catch(() => {});
    woken.tell();
  }
});

interface Voice {
  node: AudioBufferSourceNode;
  gain: GainNode;
  /** When it would have begun, had it played from the start. */
  begin: number;
}

class BrowserPlayer implements Contract.Player {
  private buffer: AudioBuffer | null = null;
  private voice: Voice | null = null;
  private onEnd: ((played: boolean) => void) | null = null;
  private isWanted = false;
  private loop = false;
  private volume = 1;
  private offset = 0;
  private released = false;
  private readonly forget = woken.add(() => this.startIfWanted());
  private readonly letGo: Contract.Off;

  constructor(source: string, use: Contract.SoundUse, onLoaded?: (error?: Error) => void) {
    const { buffer, letGo } = load(addressOf(source), use);
    this.letGo = letGo;
    buffer.then(
      (buffer) => {
        if (this.released) return;
        this.buffer = buffer;
        onLoaded?.();
        this.startIfWanted();
      },
      (error: Error) => {
        if (this.released) return;
        onLoaded?.(error);
        this.finish(false);
      },
    );
  }

  isLoaded() {
    return this.buffer !== null;
  }

  isPlaying() {
    return this.voice !== null;
  }

  play(onEnd?: (played: boolean) => void) {
    this.finish(false);
    if (this.released) return onEnd?.(false);
    this.onEnd = onEnd ?? null;
    this.isWanted = true;
    this.startIfWanted();
  }

  pause() {
    const { voice, buffer } = this;
    if (voice && buffer && context) {
      this.offset = (context.currentTime - voice.begin) % buffer.duration;
    }
    this.isWanted = false;
    this.silence();
  }

  stop() {
    this.offset = 0;
    this.silence();
    this.finish(false);
  }

  setLoop(loop: boolean) {
    this.loop = loop;
    if (this.voice) this.voice.node.loop = loop;
  }

  setVolume(volume: number) {
    this.volume = volume;
    if (context) this.voice?.gain.gain.setTargetAtTime(volume, context.currentTime, FADE);
  }

  release() {
    if (this.released) return;
    this.stop();
    this.forget();
    this.letGo();
    this.released = true;
    this.buffer = null;
  }

  private startIfWanted() {
    if (!this.isWanted || !this.buffer || this.voice) return;
    if (!context || document.hidden) {
      // Music waits until it can be heard. Effects would all sound at once with it.
      if (!this.loop) this.finish(false);
      return;
    }
    const node = new AudioBufferSourceNode(context, { buffer: this.buffer, loop: this.loop });
    const gain = new GainNode(context, { gain: this.volume });
    node.connect(gain).connect(context.destination);
    node.onended = () => {
      gain.disconnect();
      if (this.voice?.node !== node) return;
      this.voice = null;
      this.offset = 0;
      this.finish(true);
    };
    node.start(0, this.offset);
    this.voice = { node, gain, begin: context.currentTime - this.offset };
  }

  private silence() {
    const { voice } = this;
    this.voice = null;
    if (!voice || !context) return;
    voice.gain.gain.setTargetAtTime(0, context.currentTime, FADE);
    voice.node.stop(context.currentTime + 5 * FADE);
  }

  private finish(played: boolean) {
    const { onEnd } = this;
    this.onEnd = null;
    this.isWanted = false;
    onEnd?.(played);
  }
}

export const Sounds: Contract.Sounds = {
  open: (source, onLoaded, use = 'now') => new BrowserPlayer(source, use, onLoaded),
  ahead(sources, use = 'effect') {
    const loads = sources.flatMap((source) => (source ? load(addressOf(source), use) : []));
    return () => {
      for (const { letGo } of loads) letGo();
    };
  },
  letOthersPlay() {},
};
