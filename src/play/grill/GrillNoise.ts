import { Sound } from '../../kit/Sound';
import type { PressFeel } from './PressFeel';
import type { StickCooking } from './StickCooking';

const FRYING = 'frying_more_2.mp3';
const PRESSED = 'long_sizzle.mp3';
/** Until a finger touches something: it is answered at once, and a long press hisses besides. */
const QUIET = 0.5;
const CRACKLING = 0.35;

const loop = (url: string) => {
  const sound = new Sound(url);
  sound.setLoop(true);
  return sound;
};

export interface Noisy {
  isFrying: boolean;
  isTouched: boolean;
  /** The voice of what is being pressed: its address, or nothing for the usual hiss. Null when nothing is. */
  voice: string | null;
  /** Addresses of what crackles by itself. */
  crackles?: readonly string[];
}

/** Something on the grate that a finger can press. */
interface Frying {
  feel: PressFeel;
  cooking: StickCooking;
}

/** Of several that are pressed the first one is heard. */
export const noiseOf = (frying: readonly Frying[]): Noisy => {
  const pressed = frying.find(({ feel }) => feel.isLong)?.cooking;
  const food = pressed?.target ?? pressed?.foods[0];
  return {
    isFrying: frying.length > 0,
    isTouched: frying.some(({ feel }) => feel.isPressed),
    voice: food ? (food.food.grillingSound ?? '') : null,
  };
};

/** What is heard of a fire for as long as it goes on. */
export class GrillNoise {
  private readonly frying = loop(FRYING);
  private readonly voices = new Map<string, Sound>();
  private readonly crackles = new Map<string, Sound>();
  private heard: Noisy = { isFrying: false, isTouched: false, voice: null };

  constructor() {
    this.frying.setVolume(QUIET);
    // The first press must not wait for it.
    this.voiceOf('');
  }

  /** In each frame. */
  update({ isFrying, isTouched, voice, crackles = [] }: Noisy): void {
    const { heard } = this;
    if (isFrying !== heard.isFrying) isFrying ? this.frying.play() : this.frying.stop();
    if (isTouched !== heard.isTouched) this.frying.setVolume(isTouched ? 1 : QUIET);
    if (voice !== heard.voice) {
      if (heard.voice !== null) this.voiceOf(heard.voice).stop();
      if (voice !== null) this.voiceOf(voice).play();
    }
    for (const [url, sound] of this.crackles) if (!crackles.includes(url)) sound.stop();
    for (const url of crackles) this.crackle(url);
    this.heard = { isFrying, isTouched, voice };
  }

  release(): void {
    for (const sound of [this.frying, ...this.voices.values(), ...this.crackles.values()])
      sound.release();
  }

  private crackle(url: string): void {
    const sound = this.crackles.get(url) ?? loop(url);
    if (!this.crackles.has(url)) sound.setVolume(CRACKLING);
    this.crackles.set(url, sound);
    sound.play();
  }

  /** What isn't a whole address of the server's is no sound at all. */
  private voiceOf(voice: string): Sound {
    const url = voice.startsWith('http') ? voice : PRESSED;
    const sound = this.voices.get(url) ?? loop(url);
    this.voices.set(url, sound);
    return sound;
  }
}
