// A fan's letter at the camp: a duckling brings it on a cloud; then the envelope, the paper in it and the sealed letter.
import { critter } from '../cast/critters/critter.ts';
import { PETS } from '../cast/critters/species.ts';
import * as thing from '../cast/critters/things.ts';
import { open } from '../cast/faces/eyes.ts';
import {
  all,
  at,
  box,
  deep,
  flat,
  heart,
  light,
  type Mark,
  type Picture,
  puffs,
  solid,
  square,
  star,
  times,
  wire,
} from '../draw/index.ts';

const ROSE = '#ff9fb2';
const CREAM = '#fff6e6';

/** 1:1. It flies to the left. */
export const letterCourier = (): Picture => ({
  ...square(512),
  marks: all(
    at(
      256,
      416,
      { scale: 0.78 },
      critter(PETS.duck, {
        eyes: open({ glint: 1, lashes: false }),
        mouth: 'glad',
        turn: -0.7,
        lean: -5,
        hat: thing.nightcap('#7f8fe0'),
        wear: thing.satchel(ROSE),
      }),
    ),
    solid(puffs(262, 436, 190, 52, 10, 0.6), '#ffffff', {
      depth: 12,
      line: 6,
      lineColor: '#8fa0dc',
    }),
    flat(star(96, 486, 14, 4, 0.32) + star(430, 480, 18, 4, 0.32), '#fff1a8'),
  ),
});

const seal = (x: number, y: number, size: number): Mark =>
  solid(heart(x, y, size), '#f2607c', { depth: 6, line: 5 });

/** 4:3, sealed. */
export const sealedLetter = (): Picture => ({
  width: 400,
  height: 300,
  marks: all(
    solid(box(16, 24, 368, 260, 22), CREAM, { depth: 10, line: 7 }),
    wire('M24 272L164 150M376 272L236 150', deep(ROSE, 0.3), 6, 0.6),
    solid('M22 40Q26 26 42 26H358Q374 26 378 40L214 176Q200 188 186 176Z', light(ROSE, 0.4), {
      depth: 8,
      line: 7,
    }),
    seal(200, 168, 34),
  ),
});

const WIDTH = 600;
const HEIGHT = 400;

/** The envelope lies on the same canvas as its front: the paper comes up between them. */
export const envelopeBack = (): Picture => ({
  width: WIDTH,
  height: HEIGHT,
  marks: all(
    solid(box(10, 8, 580, 384, 26), deep(ROSE, 0.16), { depth: 8, line: 8 }),
    times(8, (i) => flat(heart(66 + i * 67, 44 + (i % 2) * 30, 10), light(ROSE, 0.35))),
  ),
});

export const envelopeFront = (): Picture => ({
  width: WIDTH,
  height: HEIGHT,
  marks: all(
    solid('M10 44L300 190L590 44V366Q590 392 564 392H36Q10 392 10 366Z', light(ROSE, 0.35), {
      depth: 12,
      line: 8,
    }),
    wire('M20 384L250 214M580 384L350 214', deep(ROSE, 0.3), 6, 0.5),
  ),
});

/** 3:4, written on in the game. */
export const letterPaper = (): Picture => ({
  width: 540,
  height: 720,
  marks: all(
    solid(box(12, 12, 516, 696, 30), CREAM, { depth: 8, line: 6, lineColor: '#dcae86' }),
    times(14, (i) => wire(`M66 ${176 + i * 38}H474`, '#f3d9bd', 4, 0.8)),
    times(5, (i) => flat(heart(150 + i * 60, 78 + (i % 2) * 12, i % 2 ? 13 : 17), ROSE)),
  ),
});
