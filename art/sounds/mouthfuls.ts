/** How each fruit sounds between the teeth. The candy shell is the same, what lies below it isn't. */
import { at, bubble, GLASS, hiss, mix, type Part, ring, scatter, tone } from './synth/index.ts';

export interface Flesh {
  /** How hard it is, 0 to 1: marshmallow, apple. */
  crisp: number;
  /** How much juice runs, 0 to 1: banana, watermelon. */
  juicy: number;
  /** How large the mouthful is: blueberry, melon. */
  large: number;
}

const jaw = (large: number) =>
  tone({ length: 0.13, pitch: 230 - large * 70, to: 80, decay: 0.035 + large * 0.012 });

/** Thin ice breaks: high, bright, over at once. */
const shell = (count: number, volume: number): Part[] => [
  ...scatter(count, 0.09, (roll, progress) =>
    at(0, ring(2000 + roll() * 2700, GLASS), volume * (0.65 - progress * 0.35), roll() * 1.2 - 0.6),
  ),
  ...scatter(count * 2, 0.3, (roll, progress) => {
    const splinter = hiss({
      length: 0.02,
      pitch: 2800 + roll() * 5200,
      sharp: 2,
      attack: 0.001,
      decay: 0.005,
    });
    return at(0.01, splinter, volume * (1 - progress * 0.8), roll() - 0.5);
  }),
];

/** The teeth go through: a crisp fruit bursts in small cracks, a soft one gives way. */
const pulp = ({ crisp, juicy, large }: Flesh): Part[] => [
  ...scatter(Math.round(4 + crisp * 16), 0.12 + large * 0.12, (roll, progress) => {
    const crack = hiss({
      length: 0.04,
      pitch: 900 + crisp * 900 + roll() * 1500,
      sharp: 1.8,
      attack: 0.001,
      decay: 0.008,
    });
    return at(0, crack, crisp * (1.1 - progress * 0.5), roll() * 0.6 - 0.3);
  }),
  ...scatter(7, 0.16 + large * 0.1, (roll) => {
    const squeeze = hiss({
      length: 0.1,
      pitch: 480 + roll() * 620,
      sharp: 1.3,
      attack: 0.01,
      decay: 0.024,
    });
    return at(0.02, squeeze, 0.9 - crisp * 0.4, roll() * 0.4 - 0.2);
  }),
  ...scatter(Math.round(juicy * 9), 0.28, (roll) =>
    at(0.06, bubble(400 + roll() * 620), 0.2 + juicy * 0.3, roll() * 0.6 - 0.3),
  ),
];

const later = (time: number, parts: Part[], volume = 1): Part[] =>
  parts.map((part) => ({ ...part, time: part.time + time, volume: part.volume * volume }));

export const bite = (flesh: Flesh) => () =>
  mix([at(0, jaw(flesh.large), 0.85), ...shell(11, 1), ...later(0.1, pulp(flesh))]);

/** Three more bites with the mouth shut: duller, softer each time, with less and less sugar in it. */
export const chew = (flesh: Flesh) => () => {
  const pace = 0.21 + flesh.large * 0.05;
  return mix(
    [0, 1, 2].flatMap((i) =>
      later(
        i * pace,
        [
          at(0, jaw(flesh.large), 0.5),
          ...shell(5 - i, 0.42 - i * 0.12),
          ...later(0.02, pulp(flesh), 0.75),
        ],
        1 - i * 0.18,
      ),
    ),
  );
};

export const FLESH: Record<string, Flesh> = {
  strawberry: { crisp: 0.35, juicy: 0.7, large: 0.5 },
  tangerine: { crisp: 0.15, juicy: 1, large: 0.5 },
  kiwi: { crisp: 0.25, juicy: 0.75, large: 0.55 },
  grape: { crisp: 0.6, juicy: 0.9, large: 0.25 },
  tomato: { crisp: 0.4, juicy: 1, large: 0.35 },
  banana: { crisp: 0.05, juicy: 0.1, large: 0.45 },
  blueberry: { crisp: 0.45, juicy: 0.6, large: 0.05 },
  pineapple: { crisp: 0.6, juicy: 0.85, large: 0.7 },
  marshmallow: { crisp: 0, juicy: 0, large: 0.4 },
  peach: { crisp: 0.3, juicy: 1, large: 0.75 },
  apple: { crisp: 1, juicy: 0.6, large: 0.8 },
  cherry: { crisp: 0.55, juicy: 0.7, large: 0.2 },
  melon: { crisp: 0.4, juicy: 0.9, large: 1 },
  lemon: { crisp: 0.3, juicy: 1, large: 0.45 },
  watermelon: { crisp: 0.85, juicy: 1, large: 0.9 },
  'star-fruit': { crisp: 0.8, juicy: 0.75, large: 0.6 },
};
