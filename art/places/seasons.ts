// What the kitchen looks like through the year. It keeps its shape, and its quiet lanes for the stick and the list.
import {
  at,
  flat,
  glow,
  type Mark,
  oval,
  piece,
  puffs,
  scatter,
  star,
  times,
  wire,
} from '../draw/index.ts';
import { fairyLights } from './blocks/fairy-lights.ts';

export interface Season {
  wall: string;
  wood: string;
  /** Valance, hood, lids. */
  cloth: string;
  pottery: string;
  tile: string;
  grout: string;
  sugarTile: string;
  sky: string[];
  hills: string[];
  /** Before the hills, behind the glass. */
  weather: Mark;
  /** Pieces on the window sill, and on the shelves beside the stove. */
  sill: [string, string];
  shelf: [string, string];
  jars: [string, string];
  /** Over the window; over the hood. */
  hungUp: Mark;
  overStove: Mark;
}

export const SPRING: Season = {
  wall: '#ffe6cf',
  wood: '#f0b988',
  cloth: '#ff9db0',
  pottery: '#a9e2d4',
  tile: '#ffeee4',
  grout: '#f4cfc0',
  sugarTile: '#ffe3dc',
  sky: ['#a9dcff', '#dff3ff', '#fff3e2'],
  hills: ['#c6e9b6', '#a8dba6'],
  weather: '',
  sill: ['potted-plant', 'tulip'],
  shelf: ['honey-pot', 'lemon'],
  jars: ['#ffcf5c', '#ff9fb5'],
  hungUp: '',
  overStove: '',
};

/** In the window of the kitchen. */
const GLASS = { x: 146, y: 112, width: 188, height: 250 };

const flakes = (n: number): Mark =>
  times(n, (i) => {
    const [across, down] = scatter(i);
    const [x, y] = [GLASS.x + across * GLASS.width, GLASS.y + down * GLASS.height];
    return flat(oval(x, y, 1.6 + ((i * 7) % 5) * 0.55), '#ffffff', undefined, 0, 0.92);
  });

const winterLights = { span: 98, sag: 16, colors: ['#ffd76a', '#ff8f8f', '#8fe0b4', '#9fd0ff'] };

export const WINTER: Season = {
  wall: '#dfe9f8',
  wood: '#d8a17c',
  cloth: '#ee6f7c',
  pottery: '#8fc9a8',
  tile: '#eaf1fc',
  grout: '#c6d5ec',
  sugarTile: '#e3ecfa',
  sky: ['#4f68b5', '#8fa9e6', '#dbe6ff'],
  hills: ['#f4f8ff', '#dfe9fb'],
  weather:
    piece('evergreen-tree', 176, 318, 62) +
    piece('evergreen-tree', 308, 326, 48) +
    piece('evergreen-tree', 214, 334, 36) +
    flakes(64),
  sill: ['christmas-tree', 'snowman'],
  shelf: ['wrapped-gift', 'candle'],
  jars: ['#f4a6a6', '#fff3f0'],
  hungUp: fairyLights({ top: 60, wireColor: '#7c8f78', ...winterLights }),
  overStove: fairyLights({ top: 196, wireColor: '#7c8f78', ...winterLights }),
};

const bat = (x: number, y: number, size: number, rotate: number): Mark =>
  at(x, y, { rotate, opacity: 0.9 }, piece('bat', 0, 0, size));

const AUTUMN_COLORS = ['#ffb04a', '#c79bff', '#ffd97a', '#ff8f6a'];

export const AUTUMN: Season = {
  wall: '#e9dcf4',
  wood: '#c98b66',
  cloth: '#a07ad6',
  pottery: '#ffb066',
  tile: '#fdeedd',
  grout: '#ecc9a8',
  sugarTile: '#f1e6f8',
  sky: ['#3f3579', '#8a5aa6', '#ff9f78', '#ffcf8f'],
  hills: ['#7d5a9a', '#59447f'],
  weather:
    flat(oval(286, 176, 58), glow(['#fff3c4/.9', '#ffe9a0/.25@.55', '#ffe9a0/0'], 0.5, 0.5, 0.5)) +
    flat(oval(286, 176, 25), '#fff3c9') +
    flat(puffs(196, 214, 34, 10, 6), '#ffd9c9', undefined, 0, 0.55) +
    times(9, (i) => {
      const [across, down] = scatter(i);
      return flat(star(156 + across * 168, 152 + down * 60, 2.6, 4, 0.3), '#ffffff');
    }) +
    bat(214, 176, 30, -10) +
    bat(248, 212, 20, 12) +
    piece('leafless-tree', 178, 322, 66),
  sill: ['jack-o-lantern', 'black-cat'],
  shelf: ['jack-o-lantern', 'candy'],
  jars: ['#ffb45c', '#b998ea'],
  hungUp:
    wire('M0 0L64 0Q40 24 44 62Q14 44 0 66Z', '#ffffff', 1.2, 0.55) +
    wire('M0 0L44 62M0 0L20 56M0 0L58 30M22 0Q18 16 0 22M42 0Q34 34 0 44', '#ffffff', 1.2, 0.5) +
    fairyLights({
      top: 60,
      span: 98,
      sag: 16,
      colors: AUTUMN_COLORS,
      wireColor: '#7a5a86',
    }),
  overStove: fairyLights({
    top: 196,
    span: 98,
    sag: 16,
    colors: AUTUMN_COLORS,
    wireColor: '#7a5a86',
  }),
};
