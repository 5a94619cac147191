// At the fire: the match, the board for finished skewers, embers and stars.
import {
  all,
  at,
  box,
  deep,
  fade,
  flat,
  heart,
  light,
  type Mark,
  nth,
  oval,
  type Picture,
  place,
  solid,
  square,
  star,
  tiles,
  times,
  wire,
} from '../draw/index.ts';
import { ribbon } from '../interface/ribbon.ts';

/** 100:61: skewers lie on it. */
export const woodenBoard = (wood = '#e8b27c'): Picture => ({
  width: 800,
  height: 488,
  marks: all(
    solid(box(20, 40, 760, 420, 90), deep(wood, 0.2), { depth: 8, line: 11 }),
    solid(box(20, 22, 760, 410, 90), wood, {
      depth: 14,
      line: 11,
      on: times(6, (i) => wire(`M40 ${80 + i * 62}q180 -18 360 0t380 0`, deep(wood, 0.3), 7, 0.35)),
    }),
    solid(oval(712, 92, 26), deep(wood, 0.5), { depth: 4, line: 7 }),
  ),
});

/** A flat plate, 100:61. */
export const flatPlate = (): Picture => ({
  width: 800,
  height: 488,
  marks: all(
    solid(oval(400, 258, 386, 208), '#dfe9f5', { depth: 10, line: 10, lineColor: '#8fa3c4' }),
    solid(oval(400, 240, 386, 206), '#ffffff', { depth: 13, line: 10, lineColor: '#8fa3c4' }),
    wire(oval(400, 240, 320, 162), '#ffb3c6', 11),
    times(12, (i) =>
      flat(
        heart(400 + Math.cos((i * Math.PI) / 6) * 353, 242 + Math.sin((i * Math.PI) / 6) * 184, 12),
        '#ff9db5',
      ),
    ),
  ),
});

const CONFETTI = ['#ff7fa6', '#ffc247', '#62cfb6', '#b59af0', '#6ab7ff'];

/** Bits that fly when a letter opens, 1:1. */
export const partyBit = (n: number): Picture => {
  const color = nth(CONFETTI, (n - 1) % 5);
  const shapes = [
    heart(50, 52, 30),
    star(50, 50, 38),
    oval(50, 50, 27),
    box(26, 36, 48, 28, 6),
    star(50, 50, 40, 4, 0.34),
  ];
  return { ...square(100), marks: flat(nth(shapes, (n - 1) % 5), color, deep(color, 0.35), 6) };
};

/** Colored stars in the smoke, 1:1. */
export const rainbowStar = (n: number): Picture => {
  const color = nth(['#ff8fae', '#8fcbff', '#ffe27a'], (n - 1) % 3);
  return {
    ...square(120),
    marks: all(
      flat(star(60, 60, 52, 4, 0.3), light(color, 0.4), undefined, 0, 0.6),
      flat(star(60, 60, 38, n === 2 ? 5 : 4, n === 2 ? 0.55 : 0.32), color, '#ffffff', 5),
    ),
  };
};

/** 782:279, "done" without a word: a ribbon of stars. */
export const doneBanner = (): Picture => ({
  width: 782,
  height: 279,
  marks: all(
    place(ribbon(782, 190, '#ff7f5d'), 0, 66, 782),
    [
      [391, 104, 66],
      [266, 122, 46],
      [516, 122, 46],
      [176, 138, 28],
      [606, 138, 28],
    ]
      .map(([x = 0, y = 0, r = 0]) => solid(star(x, y, r), '#ffd34d', { depth: r * 0.12, line: 8 }))
      .join(''),
  ),
});

/** Stars round a free middle, 972:1189. `t` runs through one loop. */
export const starBurst = (t: number): Picture => {
  const [width, height] = [972, 1189];
  const rays: Mark = times(22, (i) => {
    const turn = (i / 22) * 2 * Math.PI;
    const age = (t + i * 0.38) % 1;
    const far = 0.58 + 0.4 * age;
    const size = 58 * Math.sin(Math.PI * age);
    if (size < 5) return '';
    const [x, y] = [
      width / 2 + Math.cos(turn) * far * 470,
      height / 2 + Math.sin(turn) * far * 570,
    ];
    const color = nth(['#ffd34d', '#ff9db5', '#ffffff', '#ffb36b'], i % 4);
    return at(
      x,
      y,
      { rotate: i * 17 },
      flat(star(0, 0, size, i % 3 ? 4 : 5, i % 3 ? 0.32 : 0.55), color, '#c9752b', 7),
    );
  });
  return { width, height, marks: rays };
};

/** 1024:77, the grass at the lower edge of the pit. */
export const grassEdge = (): Picture => ({
  width: 1024,
  height: 77,
  marks: all(
    flat(
      `M0 77V34${times(32, (i) => `Q${i * 32 + 8} ${i % 2 ? 2 : 12} ${i * 32 + 16} 30Q${i * 32 + 24} ${i % 3 ? 8 : 16} ${i * 32 + 32} 34`)}V77Z`,
      fade(['#6fae94', '#4f8a82']),
    ),
    flat(box(0, 60, 1024, 17), tiles(64, 17, flat(oval(16, 8, 5), '#8fcfa9', undefined, 0, 0.5))),
  ),
});
