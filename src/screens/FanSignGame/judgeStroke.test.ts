import { describe, expect, it, test } from 'vitest';
import type { Point } from '../../platform/contract';
import { answerType, isRight } from './judgeStroke';

type Way = (t: number) => [x: number, y: number];

/** A way through corners, in equal times. */
const through =
  (...corners: [number, number][]): Way =>
  (t) => {
    const at = Math.min(t * (corners.length - 1), corners.length - 1.000001);
    const [x1 = 0, y1 = 0] = corners[Math.floor(at)] ?? [];
    const [x2 = 0, y2 = 0] = corners[Math.floor(at) + 1] ?? [];
    const share = at % 1;
    return [x1 + share * (x2 - x1), y1 + share * (y2 - y1)];
  };

const TURN = 2 * Math.PI;

/** Each as a finger draws it, about 100 wide. `u` and `v` are the same to a judge, and so on. */
const STROKES: { [Shape in string]: { answers: (keyof typeof answerType)[]; way: Way } } = {
  u: {
    answers: ['Lowercase U', 'Uppercase V'],
    way: (t) => [50 - 50 * Math.cos(t * Math.PI), 90 * Math.sin(t * Math.PI) ** 0.7],
  },
  v: { answers: ['Lowercase U', 'Uppercase V'], way: through([0, 0], [45, 100], [90, 0]) },
  caret: { answers: ['Caret'], way: through([0, 90], [50, 0], [100, 90]) },
  circle: {
    answers: ['Circle', 'Heart'],
    way: (t) => [50 * Math.sin(1.03 * t * TURN), -45 * Math.cos(1.03 * t * TURN)],
  },
  overdrawn: {
    answers: ['Circle', 'Heart'],
    way: (t) => [50 * Math.sin(1.16 * t * TURN), -45 * Math.cos(1.16 * t * TURN)],
  },
  heart: {
    answers: ['Circle', 'Heart'],
    way: (t) => [
      60 * Math.sin(t * TURN) ** 3,
      -45 * Math.cos(t * TURN) +
        18 * Math.cos(2 * t * TURN) +
        7 * Math.cos(3 * t * TURN) +
        4 * Math.cos(4 * t * TURN),
    ],
  },
  l: { answers: ['Uppercase L'], way: through([0, 0], [0, 100], [70, 100]) },
  dash: { answers: ['Dash'], way: through([0, 0], [120, 8]) },
  slope: { answers: ['Dash'], way: through([0, 0], [120, 24]) },
  three: {
    answers: ['Three', 'Sign'],
    way: (t) => {
      const half = t < 0.5 ? 0 : 1;
      const angle = ((2 * t - half) * 1.15 - 0.575) * Math.PI;
      return [35 + 40 * Math.cos(angle), 30 + 60 * half + 32 * Math.sin(angle)];
    },
  },
  line: { answers: [], way: through([0, 0], [4, 110]) },
  zigzag: { answers: [], way: through([0, 0], [30, 80], [60, 0], [90, 80], [120, 0]) },
};

/** The same at every run. */
const shaky = (seed: number) => {
  let state = seed;
  return () => {
    state = (state * 16807) % 2147483647;
    return state / 2147483647 - 0.5;
  };
};

const draw = (way: Way, { points = 40, size = 1, tilt = 0, shake = 0, seed = 7 } = {}): Point[] => {
  const random = shaky(seed);
  const angle = (tilt * Math.PI) / 180;
  const drawn = Array.from({ length: points }, (_, i) => {
    const [x, y] = way(i / (points - 1));
    return {
      x: 150 + size * (x * Math.cos(angle) - y * Math.sin(angle)) + shake * random(),
      y: 60 + size * (x * Math.sin(angle) + y * Math.cos(angle)) + shake * random(),
    };
  });
  // The board tells of the first point twice.
  return [...drawn.slice(0, 1), ...drawn];
};

const answersTo = (stroke: Point[]) =>
  Object.keys(answerType).filter((shape) => isRight(shape, stroke));

const HANDS = [
  { hand: 'a calm hand' },
  { hand: 'a small one', size: 0.4 },
  { hand: 'a quick one', points: 9 },
  { hand: 'a shaky one', shake: 9 },
  { hand: 'one that leans left', tilt: -12, shake: 4 },
  { hand: 'one that leans right', tilt: 12, shake: 4, seed: 3 },
];

describe.each(Object.entries(STROKES))('%s', (_, { answers, way }) => {
  it.each(HANDS)('is known from $hand, from either end', ({ hand: _hand, ...hand }) => {
    const stroke = draw(way, hand);
    expect(answersTo(stroke).sort()).toEqual([...answers].sort());
    expect(answersTo(stroke.reverse()).sort()).toEqual([...answers].sort());
  });
});

test.each([
  {
    name: 'a tap',
    stroke: [
      { x: 5, y: 5 },
      { x: 5, y: 5 },
    ],
  },
  { name: 'nothing', stroke: [] },
])('$name is no sign at all', ({ stroke }) => {
  expect(answersTo(stroke)).toEqual([]);
});

test('an unknown wish is never granted', () => {
  expect(isRight('Star', draw(STROKES.circle?.way ?? through([0, 0], [1, 1])))).toBe(false);
});
