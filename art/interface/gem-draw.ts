// The free gem draw: what can be won, the ticket that hides it, and the sky behind them.
import {
  at,
  blur,
  box,
  dashed,
  deep,
  fade,
  flat,
  glow,
  heart,
  inside,
  label,
  light,
  type Mark,
  oval,
  type Path,
  type Picture,
  piece,
  place,
  scatter,
  solid,
  star,
  tiles,
  times,
  wire,
} from '../draw/index.ts';
import { UI } from './colors.ts';
import { gemIcon } from './currency.ts';

const PINK = '#ff8fc0';
const VIOLET = '#9a86f5';
const BLUE = '#5c93ff';

type Gem = [x: number, y: number, size: number, color: string, turn?: number];

const gems = (list: Gem[]): Mark =>
  list
    .map(([x, y, size, color, turn = 0]) =>
      at(x, y, { rotate: turn }, place(gemIcon(color), -size / 2, -size / 2, size)),
    )
    .join('');

const sparks = (places: [number, number, number][]): Mark =>
  places.map(([x, y, r]) => flat(star(x, y, r, 4, 0.3), '#ffe27a', '#ffffff', 3)).join('');

const floor = blur(4, flat(oval(100, 184, 72, 9), '#5a3a5e', undefined, 0, 0.28));

const bowl = (color: string): Mark =>
  solid('M22 118H178Q176 184 128 186H72Q24 184 22 118Z', color, {
    depth: 7,
    line: 6,
    on: flat(heart(100, 152, 16), '#ffffff', undefined, 0, 0.85),
  });

const chest = (): Mark => {
  const wood = '#d98f5a';
  return (
    solid('M20 92Q22 34 62 32H138Q178 34 180 92Z', deep(wood, 0.25), { depth: 6, line: 6 }) +
    flat('M34 90Q36 48 66 46H134Q164 48 166 90Z', deep(wood, 0.62)) +
    gems([
      [62, 88, 56, PINK, -14],
      [140, 88, 56, VIOLET, 14],
      [100, 74, 66, BLUE],
      [80, 104, 40, VIOLET, 20],
      [122, 104, 40, PINK, -16],
    ]) +
    solid(box(16, 108, 168, 78, 14), wood, { depth: 7, line: 6 }) +
    flat(box(16, 122, 168, 10), '#ffd36b') +
    solid(box(84, 112, 32, 36, 9), '#ffd36b', {
      depth: 4,
      line: 5,
      on: flat(heart(100, 130, 8), deep('#ffd36b', 0.6)),
    }) +
    sparks([
      [30, 34, 13],
      [176, 24, 11],
    ])
  );
};

/** The prizes, 1:1, from a chest down to one small gem. */
export const GEM_PRIZES: (() => Mark)[] = [
  chest,
  () =>
    gems([
      [52, 96, 62, PINK, -16],
      [148, 96, 62, VIOLET, 16],
      [100, 66, 78, BLUE],
      [100, 108, 48, PINK],
    ]) + bowl('#ffc247'),
  () =>
    gems([
      [62, 100, 60, VIOLET, -14],
      [140, 98, 60, PINK, 14],
      [100, 78, 66, BLUE],
    ]) + bowl('#7fd6c2'),
  () =>
    gems([
      [60, 92, 68, PINK, -14],
      [142, 92, 68, VIOLET, 14],
      [46, 146, 60, VIOLET, -6],
      [154, 146, 60, BLUE, 8],
      [100, 128, 88, BLUE],
    ]),
  () =>
    gems([
      [54, 138, 76, PINK, -12],
      [146, 138, 76, VIOLET, 12],
      [100, 92, 90, BLUE],
    ]),
  () =>
    gems([
      [62, 128, 92, PINK, -12],
      [134, 116, 104, BLUE, 10],
    ]),
  () => gems([[100, 112, 130, BLUE]]),
];

export const gemPrize = (draw: () => Mark): Picture => ({
  width: 200,
  height: 200,
  marks: floor + draw(),
});

/** 250:157, with a bite out of either end. */
const TICKET = { width: 500, height: 314 };
const OUTLINE: Path =
  'M34 10H466Q490 10 490 34V122A35 35 0 0 0 490 192V280Q490 304 466 304H34Q10 304 10 280V192A35 35 0 0 0 10 122V34Q10 10 34 10Z';

const ticket = (color: string, ...marks: Mark[]): Picture => ({
  ...TICKET,
  marks:
    flat(OUTLINE, fade([light(color, 0.3), color]), deep(color, 0.55), 8) +
    inside(OUTLINE, ...marks) +
    dashed(box(34, 30, 432, 254, 22), '#ffffff', 5, '14 13', 0.85),
});

/** What is scratched off. */
export const ticketFront = (): Picture => {
  const foil = '#a9b4f2';
  const letters = { size: 66, color: '#ffffff', outline: deep(foil, 0.62), outlineWidth: 8 };
  return ticket(
    foil,
    flat(
      box(0, 0, 500, 314),
      tiles(
        84,
        84,
        at(22, 24, { rotate: -12 }, place(gemIcon('#c3cbf8'), -14, -14, 28)),
        flat(star(64, 64, 12), '#ffffff', undefined, 0, 0.5),
      ),
    ),
    flat('M120 0H210L70 314H-20ZM250 0H280L140 314H110Z', '#ffffff', undefined, 0, 0.26),
    label('LUCKY', 250, 118, letters),
    label('SCRATCH', 250, 194, { ...letters, size: 58 }),
    piece('coin', 402, 232, 78, 14),
  );
};

/** What lies below, with room for the prize. */
export const ticketBack = (): Picture => {
  const rays = Array.from({ length: 12 }, (_, i) =>
    at(
      250,
      157,
      { rotate: i * 30 },
      flat('M-18 0L-56 -420H56L18 0Z', '#ffffff', undefined, 0, 0.4),
    ),
  );
  return ticket(
    '#ffe6a3',
    ...rays,
    flat(oval(250, 157, 140, 130), glow(['#ffffff', '#ffffff/0'], 0.5, 0.5, 0.5)),
    flat(
      heart(76, 80, 14) + heart(424, 236, 14) + star(80, 236, 15) + star(420, 80, 15),
      UI.pink,
      undefined,
      0,
      0.55,
    ),
  );
};

/** A festive evening sky for the whole screen. */
export const drawSky = (): Picture => ({
  width: 390,
  height: 844,
  marks:
    flat(box(0, 0, 390, 844), fade(['#cfe0ff', '#e6dcff', '#ffe3ee', '#fff3dc'])) +
    times(14, (i) =>
      at(
        195,
        330,
        { rotate: i * (360 / 14) },
        flat('M-16 0L-92 -760H92L16 0Z', '#ffffff', undefined, 0, 0.24),
      ),
    ) +
    flat(oval(195, 330, 300), glow(['#ffffff/.9', '#ffffff/0'], 0.5, 0.5, 0.5)) +
    times(26, (i) => {
      const [across, down] = scatter(i);
      const [x, y] = [10 + across * 370, 20 + down * 800];
      const color = ['#ffffff', '#ffd9e6', '#fff0b8'][i % 3] ?? '#ffffff';
      return flat(i % 2 ? star(x, y, 7 + (i % 4) * 2) : heart(x, y, 6 + (i % 3) * 2), color);
    }) +
    wire('M-10 40Q90 96 195 62T400 44', '#ffffff', 3, 0.9),
});
