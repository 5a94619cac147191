import type * as Contract from './contract';

/** Decoded music takes megabytes: only effects stay in memory after their players are released. */
const KEPT_SECONDS = 8;

const context = new AudioContext();
const buffers = new Map<string, Promise<AudioBuffer>>();

const addressOf = (source: string) => (/^(https?:|\/)/.test(source) ? source : `/sounds/${source}`);

const load = (address: string) => {
  const known = buffers.get(address);
  if (known) return known;
  const loading = fetch(address)
    .then((response) => {
      if (!response.ok) throw new Error(`${response.status} for the sound ${address}`);
      return response.arrayBuffer();
    })
    .then((data) => context.decodeAudioData(data));
  buffers.set(address, loading);
  loading.then(
    ({ duration }) => duration > KEPT_SECONDS && buffers.delete(address),
    () => buffers.delete(address),
  );
  return loading;
};

/** A browser lets no sound out before the player's first touch. */
const isSilenced = () =>
  context.state !== 'running' && !(navigator.userActivation?.hasBeenActive ?? true);

const wake = () => {
  if (context.state !== 'running') context.resume().catch(() => {});
};
for (const touch of ['pointerdown', 'pointerup', 'keydown']) {
  window.addEventListener(touch, wake, { capture: true, passive: true });
}

class WebPlayer implements Contract.Player {
  private readonly gain = context.createGain();
  private buffer: AudioBuffer | null = null;
  private node: AudioBufferSourceNode | null = null;
  private wish: ((played: boolean) => void) | null = null;
  private loop = false;
  private released = false;
  private startedAt = 0;
  private offset = 0;

  constructor(source: string, onLoaded?: (error?: Error) => void) {
    this.gain.connect(context.destination);
    load(addressOf(source)).then(
      (buffer) => {
        if (this.released) return;
        this.buffer = buffer;
        onLoaded?.();
        if (this.wish) this.start();
      },
      (error: Error) => {
        if (this.released) return;
        onLoaded?.(error);
        this.end(false);
      },
    );
  }

  isLoaded() {
    return this.buffer !== null;
  }

  isPlaying() {
    return this.node !== null;
  }

  play(onEnd: (played: boolean) => void = () => {}) {
    if (this.released) return onEnd(false);
    this.end(false);
    this.wish = onEnd;
    if (this.buffer && !this.node) this.start();
  }

  pause() {
    if (!this.node || !this.buffer) return;
    this.offset = (this.offset + context.currentTime - this.startedAt) % this.buffer.duration;
    this.silence();
  }

  stop() {
    this.offset = 0;
    this.silence();
    this.end(false);
  }

  setLoop(loop: boolean) {
    this.loop = loop;
    if (this.node) this.node.loop = loop;
  }

  setVolume(volume: number) {
    this.gain.gain.value = volume;
  }

  release() {
    this.stop();
    this.released = true;
    this.buffer = null;
    this.gain.disconnect();
  }

  private start() {
    // Effects of the time before the first touch would all sound at once with it. Music waits.
    if (isSilenced() && !this.loop) return this.end(false);
    const node = context.createBufferSource();
    node.buffer = this.buffer;
    node.loop = this.loop;
    node.connect(this.gain);
    node.onended = () => {
      if (this.node !== node) return;
      this.node = null;
      this.offset = 0;
      this.end(true);
    };
    node.start(0, this.offset);
    this.startedAt = context.currentTime;
    this.node = node;
  }

  private silence() {
    const { node } = this;
    this.node = null;
    node?.stop();
  }

  private end(played: boolean) {
    const { wish } = this;
    this.wish = null;
    wish?.(played);
  }
}

export const Sounds: Contract.Sounds = {
  open: (source, onLoaded) => new WebPlayer(source, onLoaded),
};
