// The hot spring: its clerk, a place that is still being built, the duck, and the basin that tips over.
import { critter } from '../cast/critters/critter.ts';
import { PETS } from '../cast/critters/species.ts';
import * as eye from '../cast/faces/eyes.ts';
import { sweat } from '../cast/faces/marks.ts';
import { sway, wave } from '../cast/shapes.ts';
import { streamerFace } from '../cast/streamer.ts';
import {
  all,
  at,
  box,
  deep,
  fade,
  flat,
  heart,
  inside,
  light,
  type Mark,
  oval,
  type Picture,
  piece,
  place,
  puffs,
  solid,
  square,
  times,
  wire,
} from '../draw/index.ts';
import { fence } from '../places/blocks/outdoors.ts';

const cap = (): Mark =>
  at(
    4,
    -92,
    { rotate: 5 },
    solid('M-84 10C-84 -52 84 -52 84 10Z', '#5f8fd8', { depth: 7 }),
    solid('M-98 6H98Q104 30 0 26Q-104 30 -98 6Z', '#4a6fb0', { depth: 4 }),
    flat(heart(0, -14, 13), '#ffd34d', '#ffffff', 4),
  );

const clerk = (t: number, stamping: boolean): Mark =>
  critter(PETS.cat, {
    eyes: t > 0.8 ? eye.happy : eye.open({ lashes: false }),
    mouth: 'calm',
    hat: cap(),
    tilt: 2 * sway(t),
    swing: sway(t),
    hands: stamping ? [-20, 70, 24, 20 + 62 * wave(t)] : [-14, 66, 14, 66],
    grip: stamping
      ? at(
          0,
          18,
          { scale: 0.36 },
          solid(box(-30, -70, 60, 70, 24), '#d98f5a', { depth: 8, line: 10 }),
          solid(box(-50, -8, 100, 34, 12), '#b9704a', { depth: 6, line: 10 }),
        )
      : '',
  });

/** 1:1, behind his counter. `t` runs through one loop. */
export const ticketClerk = (t: number, stamping = false): Picture => ({
  ...square(480),
  marks: all(
    at(240, 400, { scale: 0.84 }, clerk(t, stamping)),
    solid(box(10, 376, 460, 100, 26), '#f2be8b', { depth: 10, line: 8 }),
    solid(box(0, 352, 480, 46, 18), '#ffd9b0', { depth: 7, line: 8 }),
    solid(box(190, 408, 100, 48, 10), '#fffaf2', {
      depth: 4,
      line: 6,
      on: wire('M206 424H274M206 438H250', '#f3b3bf', 6),
    }),
  ),
});

/** 8:3: he peeps over an edge. */
export const peepingClerk = (): Picture => ({
  width: 640,
  height: 240,
  marks: inside(
    box(0, 0, 640, 240),
    at(
      320,
      446,
      { scale: 1 },
      critter(PETS.cat, {
        eyes: eye.open({ lashes: false, look: [0, 3] }),
        mouth: 'oh',
        hat: cap(),
        hands: [-14, 66, 14, 66],
      }),
    ),
    solid(oval(150, 226, 40, 30), '#b9bfd8', { depth: 6, line: 7 }),
    solid(oval(490, 226, 40, 30), '#b9bfd8', { depth: 6, line: 7 }),
  ),
});

/** 8:3, blank. */
export const spaBubble = (): Picture => ({
  width: 640,
  height: 240,
  marks: solid(
    'M60 12H580Q628 12 628 60V136Q628 184 580 184H350L320 230L290 184H60Q12 184 12 136V60Q12 12 60 12Z',
    '#ffffff',
    { depth: 9, line: 8, lineColor: '#8fb8d8' },
  ),
});

/** 3:1: fenced off, with room for words at the lower right. */
export const buildingSite = (): Picture => {
  const [width, height] = [1080, 360];
  return {
    width,
    height,
    marks: inside(
      box(0, 0, width, height, 44),
      flat(box(0, 0, width, height), fade(['#cfe9f7', '#f3ead9'])),
      flat(puffs(200, 90, 90, 34, 7), '#ffffff'),
      flat(puffs(860, 70, 110, 40, 7), '#ffffff'),
      flat(`M0 236Q270 150 560 226T1090 196V370H0Z`, '#d8c9a8'),
      piece('building-construction', 190, 170, 200),
      piece('construction', 410, 224, 130),
      fence(350, 120, '#efc08a'),
      flat(box(0, 0, width, height), fade(['#5a4a6a/.12', '#5a4a6a/.3'])),
    ),
  };
};

/** 1.04:1. */
export const bathDuck = (): Picture => ({
  width: 416,
  height: 400,
  marks: all(
    flat(oval(208, 330, 200, 52), '#a9e2f7', undefined, 0, 0.8),
    at(
      208,
      372,
      { scale: 0.95 },
      critter(PETS.duck, {
        eyes: eye.happy,
        mouth: 'calm',
        hat: at(
          0,
          -96,
          { rotate: -4 },
          solid(box(-62, -18, 124, 36, 14), '#ffffff', { depth: 4, line: 6, lineColor: '#8fb8d8' }),
        ),
      }),
    ),
    flat('M0 318Q104 288 208 318T416 318V400H0Z', fade(['#bfeaf9/.95', '#8fd3f0/.9'])),
    wire('M20 322Q108 296 208 322T396 322', '#ffffff', 8, 0.9),
  ),
});

/** 1:1: a wooden basin tips over a head at its lower left. `t` runs through one loop. */
export const tippingBasin = (t: number): Picture => {
  const tilt = -34 - 26 * wave(t);
  const drops: Mark = times(12, (i) => {
    const fall = (t + i * 0.31) % 1;
    return flat(oval(96 + ((i * 37) % 90), 220 + fall * 210, 9, 14), '#9fdcff', '#5fa8d8', 3);
  });
  return {
    ...square(480),
    marks: all(
      flat(
        'M70 470Q60 300 130 208L214 226Q232 330 206 470Z',
        fade(['#d5f2ff', '#9fdcff']),
        '#6fb8e0',
        6,
      ),
      drops,
      at(
        290,
        150,
        { rotate: tilt },
        solid('M-130 -62H130L108 66Q106 80 92 80H-92Q-106 80 -108 66Z', '#e8aa72', {
          depth: 12,
          line: 9,
          on: wire('M-60 -60L-52 80M0 -60V80M60 -60L52 80', deep('#e8aa72', 0.3), 6, 0.6),
        }),
        wire('M-122 -20H122M-114 38H114', '#ffd36b', 13),
        solid(oval(0, -62, 130, 26), light('#8fdcff', 0.3), { depth: 4, line: 8 }),
      ),
    ),
  };
};

/** A wet face, on the streamer's canvas. */
export const wetFace = (t: number): Picture => {
  const face = streamerFace('xxFace', t);
  return {
    ...face,
    marks: all(
      face.marks,
      wire('M196 150Q190 230 208 300M292 130V236M392 150Q404 236 388 290', '#9fdcff', 17, 0.9),
      sweat(180, 330 + 30 * wave(t), 1.2),
      sweat(420, 350 + 30 * wave(t + 0.5), 1.1),
    ),
  };
};

export const cake = (t: number): Picture => ({
  ...square(320),
  marks: all(
    place({ ...square(320), marks: piece('birthday-cake', 160, 170, 250) }, 0, -6 * wave(t), 320),
  ),
});
