/** Small voices of the pets: a squeak that bends as the animal's call does. */
import { at, hiss, mix, type Part, tone } from './synth/index.ts';

interface Call {
  /** From pitch to pitch, in how many seconds; the second half of a two-part call is another entry. */
  syllables: [from: number, to: number, length: number][];
  /** Breath in the voice, 0 to 1. */
  rough?: number;
}

export const CALLS: Record<string, Call> = {
  pobbi: {
    syllables: [
      [620, 980, 0.09],
      [980, 700, 0.2],
    ],
  },
  cat: {
    syllables: [
      [560, 860, 0.1],
      [860, 520, 0.26],
    ],
  },
  dog: {
    syllables: [
      [520, 300, 0.08],
      [560, 310, 0.1],
    ],
    rough: 0.5,
  },
  hamster: {
    syllables: [
      [1500, 1900, 0.05],
      [1600, 2100, 0.05],
      [1700, 1500, 0.07],
    ],
  },
  duck: {
    syllables: [
      [430, 380, 0.1],
      [460, 360, 0.13],
    ],
    rough: 0.8,
  },
  frog: {
    syllables: [
      [240, 330, 0.07],
      [260, 420, 0.16],
    ],
    rough: 0.6,
  },
  bunny: {
    syllables: [
      [1100, 1400, 0.06],
      [1250, 1050, 0.1],
    ],
  },
  penguin: {
    syllables: [
      [500, 640, 0.1],
      [640, 480, 0.14],
    ],
    rough: 0.5,
  },
  dragon: {
    syllables: [
      [330, 520, 0.12],
      [540, 300, 0.24],
    ],
    rough: 0.7,
  },
};

export const voice =
  ({ syllables, rough = 0.15 }: Call) =>
  () => {
    const parts: Part[] = [];
    let time = 0;
    for (const [pitch, to, length] of syllables) {
      const shape = { length: length + 0.06, attack: 0.014, hold: length * 0.6, decay: 0.035 };
      parts.push(
        at(time, tone({ pitch, to, wave: 'reed', vibrato: 0.012, ...shape }), 0.6),
        at(time, tone({ pitch: pitch * 2, to: to * 2, ...shape }), 0.14),
        at(time, hiss({ pitch: pitch * 2.4, to: to * 2.4, sharp: 3, ...shape }), rough * 0.5),
      );
      time += length + (rough > 0.4 ? 0.045 : 0.005);
    }
    return mix(parts);
  };
