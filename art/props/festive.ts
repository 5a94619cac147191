// Christmas and the market: snow, the letter carrier, the baker, the wrapping table.
import { critter, footShadow } from '../cast/critters/critter.ts';
import { POBBI } from '../cast/critters/species.ts';
import * as thing from '../cast/critters/things.ts';
import * as eye from '../cast/faces/eyes.ts';
import {
  all,
  at,
  box,
  deep,
  fade,
  flat,
  gingham,
  heart,
  light,
  type Mark,
  oval,
  type Picture,
  piece,
  puffs,
  solid,
  square,
  star,
  times,
  wire,
} from '../draw/index.ts';

/**
 * Cap, band, then bobble: the band hides the cap's lower edge, and the bobble covers its tip near
 * 128, -14. The whole hat is tilted about 10, -86, so its parts can be moved against each other in
 * upright coordinates. The carrier and the baker both wear it.
 */
const santaHat = (): Mark =>
  at(
    10,
    -86,
    { rotate: 6 },
    solid('M-96 6Q-70 -110 40 -96Q112 -84 128 -14Q96 -46 76 -40L96 6Z', '#ef6f7f', { depth: 9 }),
    solid(box(-108, -8, 214, 36, 18), '#ffffff', { depth: 5, line: 5 }),
    solid(puffs(128, -4, 22, 21, 7), '#ffffff', { depth: 4, line: 5 }),
  );

/** 10:3, the ground that the carrier walks on. */
export const snowyGround = (): Picture => ({
  width: 1000,
  height: 300,
  marks: all(
    flat('M0 90Q130 20 300 70T640 60T1000 84V300H0Z', fade(['#ffffff', '#dfeaff'])),
    wire('M0 90Q130 20 300 70T640 60T1000 84', '#ffffff', 13),
    times(12, (i) =>
      flat(oval(60 + i * 82, 150 + ((i * 53) % 110), 26, 8), '#c9d9f7', undefined, 0, 0.6),
    ),
    times(9, (i) => flat(star(40 + i * 118, 130 + ((i * 71) % 130), 9, 4, 0.3), '#ffffff')),
  ),
});

/** 1:1, his bag at the right. */
export const letterCarrier = (): Picture => ({
  ...square(512),
  marks: at(
    226,
    474,
    { scale: 0.84 },
    footShadow(0, 170),
    at(
      150,
      0,
      {},
      solid('M-70 0C-110 -120 -60 -190 10 -190C90 -190 120 -110 84 0Z', '#c98f63', { depth: 12 }),
      wire('M-40 -178Q10 -150 62 -176', '#ef6f7f', 15),
      piece('love-letter', 0, -206, 96, 14),
      piece('wrapped-gift', 46, -214, 84, -8),
      flat(heart(8, -80, 30), '#ffffff', undefined, 0, 0.85),
    ),
    critter(POBBI, {
      eyes: eye.happy,
      mouth: 'glad',
      hat: santaHat(),
      wear: thing.scarf('#6fb98a', 20),
      hands: [-92, -40, 30, 60],
    }),
  ),
});

/** 1:1, the baker with his paddle. */
export const baker = (): Picture => ({
  ...square(512),
  marks: at(
    256,
    474,
    { scale: 0.84 },
    footShadow(),
    critter(POBBI, {
      eyes: eye.open({ glint: 1, lashes: false }),
      mouth: 'glad',
      hat: santaHat(),
      wear: thing.scarf('#6fb98a', 10),
      hands: [-96, -10, 20, 62],
      gripLeft: at(
        0,
        0,
        { rotate: -12 },
        wire('M0 40V-170', '#8a5a3a', 17),
        wire('M0 40V-170', '#e0b07a', 9),
        solid(oval(0, -206, 42, 54), '#e8bd88', { depth: 6 }),
      ),
    }),
  ),
});

/** Full screen: paper, ribbons and scissors wait. */
export const wrappingTable = (): Picture => {
  // The positions below are plain numbers for this one size and do not follow if width or height
  // is changed.
  const [width, height] = [390, 844];
  const wood = '#e8b27c';
  // The roll is drawn round its own middle, so it turns in place, and the small oval at x 100
  // closes its right end. It is 200 long, and where it is used below one end runs off the canvas:
  // the blue one at 310, turned by 12, reaches about x 408 of 390.
  const roll = (x: number, y: number, turn: number, color: string): Mark =>
    at(
      x,
      y,
      { rotate: turn },
      solid(box(-100, -15, 200, 30, 12), color, {
        depth: 4,
        line: 2.4,
        on: flat(box(-100, -15, 200, 30), gingham(16)),
      }),
      flat(oval(100, 0, 6, 13), light(color, 0.6), deep(color, 0.4), 2),
    );
  // Wood and grain lie at the bottom, then the sheet, the rolls and tools, and the stars over
  // everything. In each grain line the second half mirrors the first, so the wave dips after it
  // rises and ends exactly at 390. The stars get their places from remainders, without chance, and
  // the table looks the same at each drawing: star 5 stands at 145, 85 with size 8. The steps 97
  // and 173 keep them from lining up.
  return {
    width,
    height,
    marks: all(
      flat(box(0, 0, width, height), fade([light(wood, 0.35), wood])),
      times(9, (i) => wire(`M0 ${50 + i * 96}q100 -9 195 0t195 0`, deep(wood, 0.3), 2.4, 0.3)),
      solid(box(32, 230, 326, 380, 26), '#6fb98a', {
        depth: 6,
        line: 3,
        on: flat(box(32, 230, 326, 380), gingham(44, '#ffffff', 0.2)),
      }),
      wire(box(48, 246, 294, 348, 18), '#ffffff', 3, 0.7),
      roll(80, 90, -14, '#ef6f7f'),
      roll(310, 150, 12, '#8fb8ff'),
      roll(90, 746, 10, '#ffd36b'),
      piece('scissors', 320, 716, 84, -30),
      piece('ribbon', 66, 180, 66, -12),
      piece('christmas-tree', 350, 62, 60, 8),
      times(14, (i) =>
        flat(
          star(20 + ((i * 97) % 360), 20 + ((i * 173) % 800), 4 + (i % 3) * 2, 4, 0.32),
          '#fff6d0',
          undefined,
          0,
          0.9,
        ),
      ),
    ),
  };
};
