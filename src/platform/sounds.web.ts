import type * as Contract from './contract';
import { Listeners } from './Listeners';

/** Decoded music takes megabytes: only effects stay in memory after their players are released. */
const KEPT_SECONDS = 8;
/** Sound that breaks off at once clicks. */
const FADE = 0.01;

const buffers = new Map<string, Promise<AudioBuffer>>();

const addressOf = (source: string) => (/^(https?:|\/)/.test(source) ? source : `/sounds/${source}`);

const fetchBuffer = async (address: string) => {
  const response = await fetch(address);
  if (!response.ok) throw new Error(`${response.status} for the sound ${address}`);
  const data = await response.arrayBuffer();
  return new OfflineAudioContext(2, 1, 44_100).decodeAudioData(data);
};

const load = (address: string) => {
  const known = buffers.get(address);
  if (known) return known;
  const loading = fetchBuffer(address);
  buffers.set(address, loading);
  loading.then(
    ({ duration }) => duration > KEPT_SECONDS && buffers.delete(address),
    () => buffers.delete(address),
  );
  return loading;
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
for (const touch of ['pointerdown', 'pointerup', 'keydown']) {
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

  constructor(source: string, onLoaded?: (error?: Error) => void) {
    load(addressOf(source)).then(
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
    this.stop();
    this.forget();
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
  open: (source, onLoaded) => new BrowserPlayer(source, onLoaded),
  letOthersPlay() {},
};
