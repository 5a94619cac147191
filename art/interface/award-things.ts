// The year's awards: trophies, the panel for numbers, pills and a running banner.
import {
  all,
  at,
  box,
  deep,
  fade,
  flat,
  heart,
  label,
  light,
  oval,
  type Picture,
  piece,
  solid,
  star,
  tiles,
  times,
  wire,
} from '../draw/index.ts';
import { button } from './button.ts';
import { UI } from './colors.ts';
import { cutOut } from './features.ts';
import { candyLetters } from './help-text.ts';

const METALS = ['#ffcf4d', '#cfd9ec', '#e8a06b'];

/** 1:1, first to third. */
export const trophy = (place: number): Picture => {
  const metal = METALS[place - 1] ?? METALS[0] ?? '#ffcf4d';
  return cutOut(
    wire('M50 54C14 54 18 108 64 108M150 54C186 54 182 108 136 108', deep(metal, 0.3), 15),
    solid(
      'M48 30H152Q156 120 112 130V150H134Q142 150 142 160V172H58V160Q58 150 66 150H88V130Q44 120 48 30Z',
      metal,
      { depth: 9, line: 0 },
    ),
    solid(box(46, 164, 108, 22, 8), '#a5704f', { depth: 4, line: 0 }),
    flat(star(100, 76, 30), '#ffffff', deep(metal, 0.35), 3),
    label(String(place), 100, 79, { size: 36, color: deep(metal, 0.7) }),
  );
};

/** 981:611, strong blue for bright words. */
export const numberPanel = (): Picture => ({
  width: 981,
  height: 611,
  marks: all(
    solid(box(14, 14, 953, 583, 74), '#4a63d9', { depth: 16, line: 13, lineColor: '#27348f' }),
    flat(
      box(38, 38, 905, 535, 54),
      tiles(110, 110, flat(star(27, 28, 10) + star(82, 84, 8), '#ffffff', undefined, 0, 0.12)),
    ),
    wire(box(42, 42, 897, 527, 50), '#9db4ff', 6, 0.7),
    ...[
      [44, 44],
      [937, 44],
      [44, 567],
      [937, 567],
    ].map(([x = 0, y = 0]) => flat(star(x, y, 24), '#ffd34d', '#ffffff', 6)),
  ),
});

/** 227:94, for all languages. */
export const awardsTitle = (): Picture => ({
  width: 908,
  height: 376,
  marks: all(
    candyLetters([
      { text: 'Pobbi', x: 454, y: 96, size: 170, color: '#ffb020' },
      { text: 'Awards', x: 454, y: 258, size: 180, color: '#ff5d86' },
    ]),
    piece('trophy', 116, 110, 130, -10),
    piece('trophy', 792, 110, 130, 10),
  ),
});

/** 7:2, stretched behind a rank. */
export const rankPill = (): Picture => ({
  width: 420,
  height: 120,
  marks: solid(box(5, 5, 410, 110, 55), '#ffffff', { depth: 6, line: 7, lineColor: '#ffb347' }),
});

/** About 14:1: a strip of stars that runs by. */
export const runningBanner = (): Picture => ({
  width: 1400,
  height: 100,
  marks: all(
    flat(box(0, 0, 1400, 100), fade(['#ff7fa6', '#a58cf0', '#ff7fa6'], 0)),
    wire('M0 8H1400M0 92H1400', '#ffffff', 5, 0.8),
    times(20, (i) =>
      flat(
        i % 2 ? star(35 + i * 70, 50, 17) : heart(35 + i * 70, 48, 14),
        '#ffffff',
        undefined,
        0,
        0.3,
      ),
    ),
  ),
});

export const shareButton = (): Picture =>
  button(100, 100, {
    color: UI.sky,
    icon: all(
      wire('M-16 0L16 -18M-16 0L16 18', '#ffffff', 8),
      flat(oval(-18, 0, 10) + oval(18, -19, 10) + oval(18, 19, 10), '#ffffff'),
    ),
  });

/** Icons of two games, 1:1. */
export const witchSign = (): Picture =>
  cutOut(
    solid('M36 86H164Q178 166 100 178Q22 166 36 86Z', '#7a6bb5', { depth: 7, line: 0 }),
    solid(oval(100, 84, 72, 20), '#9be08f', { depth: 4, line: 0 }),
    flat(oval(76, 66, 14) + oval(112, 54, 18) + oval(140, 70, 10), '#c9f2b9', '#6fb56b', 3),
    flat(star(100, 132, 18), '#ffd34d'),
  );

export const bigCartSign = (): Picture =>
  cutOut(
    at(
      100,
      100,
      { scale: 1.6 },
      wire('M-52 -40H-38L-22 18H30L44 -22H-30', light(UI.peach, 0.1), 11),
      flat(oval(-14, 38, 9) + oval(24, 38, 9), UI.peach),
    ),
    piece('bread', 96, 52, 52),
    piece('red-apple', 130, 60, 46),
    piece('carrot', 72, 66, 46),
  );
