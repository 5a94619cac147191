// The photo game: finder, verdicts, words, the sheet of eight photos.
import {
  all,
  at,
  box,
  dashed,
  deep,
  fade,
  flat,
  heart,
  light,
  oval,
  type Picture,
  piece,
  solid,
  square,
  star,
  tiles,
  times,
  wire,
} from '../draw/index.ts';
import { UI } from './colors.ts';
import { candyLetters } from './help-text.ts';

/** 26:41, clear inside. */
export const finder = (): Picture => {
  const [width, height] = [780, 1230];
  const corner = (x: number, y: number, turn: number) =>
    at(
      x,
      y,
      { rotate: turn },
      wire('M0 110V34Q0 0 34 0H110', '#ffffff', 26),
      wire('M0 110V34Q0 0 34 0H110', UI.strawberry, 13),
    );
  return {
    width,
    height,
    marks: all(
      wire(box(20, 20, width - 40, height - 40, 50), '#ffffff', 11, 0.55),
      corner(24, 24, 0),
      corner(width - 24, 24, 90),
      corner(width - 24, height - 24, 180),
      corner(24, height - 24, 270),
    ),
  };
};

/** 5.66:1, eight places for verdicts. */
export const verdictBar = (): Picture => {
  const [width, height] = [1132, 200];
  return {
    width,
    height,
    marks: all(
      solid(box(6, 40, width - 12, 150, 70), '#fffdf8', {
        depth: 8,
        line: 9,
        lineColor: '#7fb8ec',
      }),
      solid(box(width / 2 - 120, 6, 240, 66, 30), UI.sky, { depth: 6, line: 8 }),
      times(3, (i) => flat(star(width / 2 - 50 + i * 50, 38, 17), '#ffffff')),
      times(8, (i) => flat(oval(72 + (i * (width - 148)) / 7, 126, 40), '#e3f0fb', '#b9d8f2', 6)),
    ),
  };
};

const dot = (color: string, d: string): Picture => ({
  ...square(120),
  marks: all(solid(oval(60, 60, 52), color, { depth: 6, line: 7 }), wire(d, '#ffffff', 15)),
});
export const goodDot = (): Picture => dot('#5fce8f', 'M36 62L54 80L86 42');
export const badDot = (): Picture => dot('#ff7f8f', 'M42 42L78 78M78 42L42 78');

/** The lowest quarter of the screen: the camera's back. */
export const cameraBack = (): Picture => ({
  width: 780,
  height: 422,
  marks: all(
    flat(box(0, 0, 780, 422), fade([light(UI.pink, 0.45), UI.pink])),
    flat(
      box(0, 0, 780, 422),
      tiles(78, 78, flat(oval(20, 20, 6) + oval(58, 58, 6), '#ffffff', undefined, 0, 0.35)),
    ),
    flat(box(0, 0, 780, 26), '#fff6f2', deep(UI.pink, 0.35), 6),
    wire('M40 74H250M40 96H190', '#ffffff', 9, 0.7),
    solid(box(590, 64, 140, 50, 22), '#ffd36b', { depth: 5, line: 6 }),
  ),
});

/** 1:1. */
export const shutter = (): Picture => ({
  ...square(300),
  marks: all(
    solid(oval(150, 150, 138), '#ffffff', {
      depth: 11,
      line: 10,
      lineColor: deep(UI.strawberry, 0.4),
    }),
    solid(oval(150, 150, 102), UI.strawberry, { depth: 11, line: 9 }),
    flat(heart(150, 156, 42), '#ffffff'),
  ),
});

/** A word on a splash, 4:3. */
export const splashWord = (text: string, color: string): Picture => ({
  width: 640,
  height: 480,
  marks: all(
    flat(star(320, 236, 262, 14, 0.78), light(color, 0.72), '#ffffff', 16),
    candyLetters([{ text, x: 320, y: 236, size: Math.min(190, 880 / text.length), color }]),
  ),
});

/** 34:23, under the eight photos. */
export const photoSheet = (): Picture => ({
  width: 1020,
  height: 690,
  marks: all(
    flat(box(0, 0, 1020, 690), fade(['#fff0f5', '#ffdce8'])),
    flat(
      box(0, 0, 1020, 690),
      tiles(102, 102, flat(heart(26, 28, 9) + star(77, 79, 10), '#ffffff', undefined, 0, 0.9)),
    ),
  ),
});

/** 100:103: stickers round the grid; clear where the photos are. */
export const gridStickers = (): Picture => ({
  width: 1000,
  height: 1030,
  marks: all(
    piece('ribbon', 286, 286, 96, -18),
    piece('sparkles', 722, 282, 84),
    piece('paw-prints', 274, 752, 80, -20),
    piece('camera-with-flash', 730, 756, 96, 10),
  ),
});

/** 19:5. */
export const perfectBadge = (): Picture => ({
  width: 760,
  height: 200,
  marks: all(
    solid(box(10, 24, 740, 150, 74), '#ffd34d', { depth: 9, line: 10 }),
    dashed(box(30, 44, 700, 110, 54), '#ffffff', 6, '18 14', 0.85),
    candyLetters([{ text: 'PERFECT!', x: 380, y: 98, size: 104, color: '#ff5d86' }]),
  ),
});

/** 1:1: what the time bar's end shows. */
export const stopwatch = (): Picture => ({
  ...square(200),
  marks: piece('stopwatch', 100, 100, 176),
});
