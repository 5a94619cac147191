// What is seen through the streamer's window, within 84..306 x 20..268, and the papers of her walls.
import {
  all,
  at,
  blob,
  box,
  fade,
  flat,
  glow,
  heart,
  light,
  type Mark,
  mix,
  oval,
  type Point,
  puffs,
  scatter,
  shade,
  star,
  tiles,
  times,
  wire,
} from '../draw/index.ts';

const ridge = (points: Point[], color: string): Mark =>
  flat(blob([...points, [300, 280], [90, 280]]), color);

const sunAt = (x: number, y: number, size: number, color = '#fff6cb'): Mark =>
  flat(oval(x, y, size * 3.3), glow([`${color}/.95`, `${color}/0`], 0.5, 0.5, 0.5)) +
  flat(oval(x, y, size), color);

const clouds = (): Mark =>
  flat(puffs(148, 112, 36, 15, 6), '#ffffff', undefined, 0, 0.95) +
  flat(puffs(240, 154, 32, 12, 6), '#ffffff', undefined, 0, 0.8);

const fir = (x: number, foot: number, size: number, color: string): Mark =>
  at(
    x,
    foot,
    { scale: size },
    flat('M0 -62L24 -18H14L30 8H-30L-14 -18H-24Z', color),
    flat('M0 -62L12 -40Q0 -34 -12 -40Z', '#ffffff'),
    flat('M-24 -18H24L18 -28Q0 -16 -18 -28Z', '#ffffff', undefined, 0, 0.7),
  );

export const VIEWS = {
  meadow: ([far, near]) =>
    all(
      sunAt(236, 98, 19),
      clouds(),
      ridge(
        [
          [90, 216],
          [140, 188],
          [196, 204],
          [250, 182],
          [300, 202],
        ],
        far,
      ),
      ridge(
        [
          [90, 238],
          [150, 216],
          [214, 230],
          [300, 212],
        ],
        near,
      ),
    ),
  sea: ([water, sand]) =>
    all(
      sunAt(150, 96, 20),
      clouds(),
      flat(box(84, 168, 222, 60), fade([light(water, 0.4), water])),
      wire('M112 186h34M170 198h40M232 184h30M126 210h26', '#ffffff', 3, 0.9),
      at(
        232,
        170,
        {},
        flat('M0 -44L30 -4H0Z', '#ffffff'),
        flat('M-5 -38V-4H-24Z', '#ff8f9f'),
        flat('M-30 0H36L26 13H-20Z', '#c98a5a'),
      ),
      ridge(
        [
          [90, 222],
          [160, 214],
          [230, 226],
          [300, 216],
        ],
        sand,
      ),
    ),
  city: ([far, near]) =>
    all(
      flat(oval(236, 84, 46), glow(['#fff3bf/.8', '#fff3bf/0'], 0.5, 0.5, 0.5)),
      flat('M240 64A21 21 0 1 0 254 94A17 17 0 1 1 240 64Z', '#fff0b5'),
      times(16, (i) => {
        const [across, down] = scatter(i);
        return flat(star(100 + across * 190, 44 + down * 100, i % 3 ? 2.6 : 5, 4, 0.32), '#fff6cf');
      }),
      times(8, (i) => {
        const height = 46 + ((i * 37) % 44);
        const x = 88 + i * 27;
        return (
          flat(box(x, 250 - height, 29, height + 20, 3), i % 2 ? far : near) +
          times(6, (k) =>
            flat(
              box(x + 6 + (k % 2) * 10, 258 - height + Math.floor(k / 2) * 14, 6, 8, 1),
              (i + k) % 3 ? '#ffe08a' : shade(near, 0.3),
            ),
          )
        );
      }),
    ),
  snow: ([far, near]) =>
    all(
      flat('M84 214L138 122L176 178L214 108L306 220V280H84Z', far),
      flat(
        'M138 122L156 149L142 144L130 152L122 149ZM214 108L236 135L218 130L204 140L194 137Z',
        '#ffffff',
      ),
      ridge(
        [
          [90, 220],
          [150, 206],
          [220, 218],
          [300, 204],
        ],
        '#ffffff',
      ),
      fir(128, 232, 0.8, near),
      fir(168, 244, 0.62, light(near, 0.2)),
      fir(262, 236, 0.9, near),
      times(22, (i) => {
        const [across, down] = scatter(i);
        return flat(
          oval(96 + across * 200, 40 + down * 190, 2.4 + (i % 3)),
          '#ffffff',
          undefined,
          0,
          0.95,
        );
      }),
    ),
  castle: ([hill, tower]) =>
    all(
      wire('M104 236A92 92 0 0 1 288 236', '#ff9fb5', 9, 0.75),
      wire('M113 236A83 83 0 0 1 279 236', '#ffe08a', 9, 0.75),
      wire('M122 236A74 74 0 0 1 270 236', '#9fdcc8', 9, 0.75),
      clouds(),
      [
        [168, 1],
        [224, 1],
        [196, 1.4],
      ]
        .map(([x = 0, size = 1]) =>
          at(
            x,
            232,
            { scale: size },
            flat(box(-13, -44, 26, 50, 3), tower),
            flat('M-17 -44L0 -76L17 -44Z', '#ff8fae'),
            flat(heart(0, -24, 5), '#ffffff'),
          ),
        )
        .join(''),
      ridge(
        [
          [90, 228],
          [150, 214],
          [240, 222],
          [300, 212],
        ],
        hill,
      ),
    ),
  forest: ([far, near]) =>
    all(
      sunAt(200, 92, 18),
      times(6, (i) =>
        at(
          96 + i * 40,
          252,
          {},
          flat(box(-5, -70, 10, 80, 4), '#b58463'),
          flat(puffs(0, -92 - (i % 2) * 18, 36, 36, 7, 0.6, i), i % 2 ? far : near),
          flat(oval(-10, -104, 4) + oval(12, -86, 4), '#ff8f7f'),
        ),
      ),
      ridge(
        [
          [90, 240],
          [150, 228],
          [240, 238],
          [300, 226],
        ],
        light(near, 0.25),
      ),
    ),
} satisfies Record<string, (colors: [string, string]) => Mark>;

export type ViewName = keyof typeof VIEWS;

const leaf = (x: number, y: number, turn: number, color: string): Mark =>
  at(
    x,
    y,
    { rotate: turn },
    flat('M0 -17C13 -8 13 10 0 17C-13 10 -13 -8 0 -17Z', color),
    wire('M0 -12V12', '#ffffff', 1.6, 0.7),
  );

/** Repeating papers: the large ones are still seen when the room is a little picture in the shop. */
export const PAPERS = {
  hearts: (motif) =>
    tiles(
      52,
      60,
      flat(heart(13, 15, 5) + heart(39, 45, 5), motif),
      flat(oval(39, 15, 2.2) + oval(13, 45, 2.2), motif),
    ),
  stripes: (motif) => tiles(60, 60, flat(box(0, 0, 30, 60), motif)),
  checks: (motif) =>
    tiles(
      64,
      64,
      flat(box(0, 0, 32, 32) + box(32, 32, 32, 32), motif),
      flat(heart(16, 50, 5) + heart(48, 18, 5), motif),
    ),
  stars: (motif) =>
    tiles(
      78,
      78,
      flat(star(20, 20, 13) + star(58, 60, 9), motif),
      flat(oval(60, 18, 3) + oval(18, 60, 3), motif),
    ),
  flakes: (motif) =>
    tiles(
      78,
      78,
      ...[0, 60, 120].map((turn) => at(20, 22, { rotate: turn }, wire('M0 -13V13', motif, 3.6))),
      ...[0, 60, 120].map((turn) => at(59, 61, { rotate: turn }, wire('M0 -9V9', motif, 3))),
      flat(oval(58, 20, 3.4) + oval(20, 62, 3.4), motif),
    ),
  leaves: (motif) =>
    tiles(
      84,
      84,
      leaf(22, 24, 38, motif),
      leaf(62, 64, -38, motif),
      flat(oval(62, 22, 3.4) + oval(22, 64, 3.4), motif),
    ),
} satisfies Record<string, (motif: string) => string>;

export type PaperName = keyof typeof PAPERS;

export const motifOf = (wall: string, strength = 0.5): string => mix(wall, '#ffffff', strength);
