// The mascot in twelve pieces, and the faces that he pulls over his cake. Each piece fills its own canvas.
import { blankHead } from '../cast/critters/head.ts';
import { POBBI } from '../cast/critters/species.ts';
import { partyHat } from '../cast/critters/things.ts';
import { wave } from '../cast/shapes.ts';
import {
  all,
  at,
  flat,
  ink,
  inside,
  type Mark,
  oval,
  type Picture,
  solid,
  wire,
} from '../draw/index.ts';

type Draw = (width: number, height: number) => Mark;

const DARK = '#4a2a33';
const COAT = POBBI.coat;
const LINE = 13;

/** A button eye with its gleams, as large as its canvas. */
const eye: Draw = (w, h) =>
  all(
    flat(oval(w / 2, h / 2, w * 0.46, h * 0.46), DARK),
    flat(oval(w * 0.4, h * 0.32, w * 0.15, h * 0.13), '#ffffff'),
    flat(oval(w * 0.62, h * 0.66, w * 0.08, h * 0.07), '#ffffff'),
  );

const cheek: Draw = (w, h) =>
  flat(oval(w / 2, h / 2, w * 0.46, h * 0.4), '#ff9f97', undefined, 0, 0.9);

const muzzle: Draw = (w, h) =>
  all(
    wire(
      `M${w * 0.14} ${h * 0.5}Q${w * 0.3} ${h * 0.96} ${w / 2} ${h * 0.56}Q${w * 0.7} ${h * 0.96} ${w * 0.86} ${h * 0.5}`,
      DARK,
      8,
    ),
    flat(`M${w * 0.34} ${h * 0.12}H${w * 0.66}L${w / 2} ${h * 0.44}Z`, POBBI.nose, DARK, 5),
  );

const paw =
  (turn: number): Draw =>
  (w, h) =>
    at(
      w / 2,
      h / 2,
      { rotate: turn },
      solid(oval(0, 0, w * 0.36, h * 0.42), COAT, { depth: 10, line: LINE }),
      wire(
        `M${-w * 0.1} ${h * 0.22}v${h * 0.13}M${w * 0.1} ${h * 0.22}v${h * 0.13}`,
        ink(COAT),
        9,
        0.75,
      ),
    );

const foot: Draw = (w, h) =>
  all(
    solid(oval(w / 2, h / 2, w * 0.44, h * 0.42), COAT, { depth: 10, line: LINE }),
    wire(
      `M${w * 0.36} ${h * 0.5}v${h * 0.26}M${w * 0.6} ${h * 0.5}v${h * 0.26}`,
      ink(COAT),
      9,
      0.7,
    ),
  );

/** Eyes pressed shut: an arch, or a ">". */
const arch: Draw = (w, h) =>
  wire(`M${w * 0.12} ${h * 0.66}Q${w / 2} ${h * 0.1} ${w * 0.88} ${h * 0.66}`, DARK, w * 0.13);

const sparkling: Draw = (w, h) =>
  all(
    eye(w, h),
    flat(
      `M${w / 2} ${h * 0.26}Q${w * 0.54} ${h * 0.46} ${w * 0.76} ${h / 2}Q${w * 0.54} ${h * 0.54} ${w / 2} ${h * 0.74}Q${w * 0.46} ${h * 0.54} ${w * 0.24} ${h / 2}Q${w * 0.46} ${h * 0.46} ${w / 2} ${h * 0.26}Z`,
      '#ffffff',
    ),
  );

const open: Draw = (w, h) => {
  const shape = `M${w * 0.08} ${h * 0.1}H${w * 0.92}Q${w * 0.92} ${h * 0.94} ${w / 2} ${h * 0.94}T${w * 0.08} ${h * 0.1}Z`;
  return all(
    flat(shape, '#8a2f3f'),
    inside(shape, flat(oval(w / 2, h, w * 0.32, h * 0.4), '#ff8f94')),
    wire(shape, DARK, w * 0.07),
  );
};

const whistle: Draw = (w, h) =>
  flat(oval(w / 2, h / 2, w * 0.36, h * 0.32), '#8a2f3f', DARK, w * 0.15);

const chew: Draw = (w, h) =>
  wire(
    `M${w * 0.12} ${h * 0.4}q${w * 0.13} ${h * 0.4} ${w * 0.26} 0t${w * 0.26} 0t${w * 0.24} 0`,
    DARK,
    h * 0.2,
  );

const PARTS: Record<string, [width: number, height: number, draw: Draw]> = {
  puzzleBody: [
    489,
    276,
    (w, h) =>
      solid(oval(w / 2, h / 2, w * 0.47, h * 0.46), COAT, {
        depth: 14,
        line: LINE,
        on: flat(oval(w / 2, h * 0.62, w * 0.3, h * 0.36), POBBI.belly),
      }),
  ],
  puzzleHead: [1027, 944, () => at(513, 596, { scale: 2.68 }, blankHead(POBBI))],
  puzzleLeftEye: [63, 75, eye],
  puzzleRightEye: [65, 80, eye],
  puzzleLeftCheek: [82, 74, cheek],
  puzzleRightCheek: [82, 74, cheek],
  puzzleMouth: [94, 67, muzzle],
  puzzleLeftFoot: [213, 177, foot],
  puzzleRightFoot: [210, 179, foot],
  puzzleLeftHand: [208, 252, paw(22)],
  puzzleRightHand: [193, 263, paw(-22)],
  puzzleHat: [252, 349, () => at(100, 480, { scale: 2.05 }, partyHat('#7fd6c2', 0))],
  puzzleWangMouth: [168, 141, open],
  puzzleWangLeftEye: [98, 121, sparkling],
  puzzleWangRightEye: [113, 148, sparkling],
  puzzleChewingMouth: [67, 41, chew],
  puzzleEatingLeftEye: [103, 157, arch],
  puzzleEatingRightEye: [106, 161, arch],
  puzzleEatingMouth: [139, 82, open],
  puzzleBlowingMouth: [37, 76, whistle],
  puzzleBlowingLeftEye: [192, 238, arch],
  puzzleBlowingRightEye: [215, 258, arch],
};

export const PUZZLE_KEYS = Object.keys(PARTS);

/** `t` runs through one loop of the pieces that move: they swell a little. */
export const puzzlePart = (key: string, t = 0): Picture => {
  const [width, height, draw] = PARTS[key] ?? [8, 8, () => ''];
  const [x, y] = [width / 2, height / 2];
  const swollen = at(x, y, { scale: 1 - 0.07 * wave(t) }, at(-x, -y, {}, draw(width, height)));
  return { width, height, marks: swollen };
};
