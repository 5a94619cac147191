// What the canteen's Christmas adds: some menus dress up on the tray, and one stand is there for these weeks only.

import {
  all,
  at,
  flat,
  type Mark,
  nth,
  oval,
  scatter,
  star,
  times,
  wire,
} from '../../draw/index.ts';
import { santaHat } from '../../props/christmas-couriers.ts';
import { christmasLarder } from '../christmas-larder.ts';
import { tasty } from '../parts.ts';
import type { Menu } from './menus.ts';
import { berry, broccoli, octopus } from './pieces.ts';
import { large, loose, type Piece, type Serving, spread } from './serving.ts';
import { drops, onSpoon, rice, riceMound, sauce } from './soft.ts';

const COAL = '#5a3a4a';
const LIGHTS = ['#ff6f7d', '#ffd24d', '#7fc4f5'];

/** Its brim's middle is at x, y. */
const hatAt = (x: number, y: number, scale: number, turn = 0): Mark =>
  at(x, y, { scale, rotate: turn }, at(-6, 92, {}, santaHat()));

/** A mound with a face, a hat on top. */
const snowman: Serving = (left, slot) => {
  if (!left) return rice(0, slot);
  const size = spread(left);
  const height = 128 * size;
  const top = 66 - height;
  return all(
    riceMound(0, 66, 186 * size, height),
    flat(oval(-40, top + 0.52 * height, 9, 11) + oval(40, top + 0.52 * height, 9, 11), COAL),
    flat(oval(-72, top + 0.7 * height, 17, 10), '#ffb3b3', undefined, 0, 0.8),
    flat(oval(72, top + 0.7 * height, 17, 10), '#ffb3b3', undefined, 0, 0.8),
    tasty(`M-8 ${top + 0.6 * height}l52 12l-52 14Z`, '#ff9440', { depth: 3, line: 4.6 }),
    hatAt(0, top + 10, 0.62 * size),
  );
};

const santaOctopus: Piece = (line = 5) =>
  all(at(128, 148, { scale: 0.84 }, at(-128, -128, {}, octopus(line))), hatAt(126, 84, 0.56, -4));

/** With a star on top, and lights all over. */
export const fir: Piece = (line = 5) =>
  all(
    broccoli(line),
    ...[
      [62, 92],
      [104, 62],
      [150, 98],
      [196, 74],
      [98, 128],
      [184, 126],
    ].map(([x = 0, y = 0], i) =>
      tasty(oval(x, y, 12), nth(LIGHTS, i % LIGHTS.length), { depth: 3, line: line * 0.6 }),
    ),
    tasty(star(128, 30, 30, 5, 0.5), '#ffd24d', { depth: 4, line: line * 0.8 }),
  );

const hoop = (x: number, y: number, color: string): Mark =>
  wire(oval(x, y, 19, 13), '#a8602a', 19, 0.75) + wire(oval(x, y, 19, 13), color, 12);

/** Hoops in milk, with berries. */
const cereal: Serving = (left) => {
  if (!left) return drops('#fff6ea');
  const size = spread(left);
  return all(
    sauce('#fff6ea', left),
    times(6 + 4 * left, (i) => {
      const [across, down] = scatter(i + 1);
      const [x, y] = [(across - 0.5) * 330 * size, (down - 0.5) * 150 * size];
      return i % 5 === 2
        ? at(x, y, { scale: 0.24, rotate: i * 31 }, at(-128, -128, {}, berry(16)))
        : hoop(x, y, nth(['#ffc94d', '#ff8f9c', '#9fdc80'], (i * 2) % 3));
    }),
  );
};

const gingerbread = (mouthfuls: number): Mark =>
  christmasLarder.gingerbreadMan.steps[mouthfuls]?.() ?? '';

const spoonOfCereal = (): Mark =>
  onSpoon(at(106, 158, { scale: 0.36 }, cereal(3, 'main')), '#ffb3b0');

/** On the tray in place of rice, octopus sausages and broccoli. */
export const dressedUp = {
  snowman: {
    serve: snowman,
    hand: [() => onSpoon(at(106, 164, { scale: 0.42 }, snowman(4, 'main')))],
  },
  santaOctopus: { serve: loose(santaOctopus, 132, { turn: 6 }), hand: [santaOctopus] },
  fir: { serve: loose(fir, 126, { turn: 6 }), hand: [fir] },
} satisfies Record<string, Menu>;

/** On the stand of these weeks. */
export const festiveMenus = {
  fruitCereal: { serve: cereal, hand: [spoonOfCereal] },
  gingerbread: {
    serve: large(gingerbread, 208, drops('#d9a06a')),
    hand: [() => gingerbread(0), () => gingerbread(1)],
  },
} satisfies Record<string, Menu>;
