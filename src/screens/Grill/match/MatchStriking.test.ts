import { beforeEach, expect, test, vi } from 'vitest';
import type { MatchBox } from '../../../api/GrillInfo';
import type { Point } from '../../../platform/contract';
import { MatchStriking, Step } from './MatchStriking';
import { IGNITION, MATCH, STRIKE, slotOf } from './matchPlaces';

const box = {
  matchBoxSticks: [1, 2, 3, 4, 5].map((id) => ({ matchStick: { id, sparkleImages: 'spark' } })),
} as MatchBox;

const on = {
  onSound: vi.fn(),
  onHaptic: vi.fn(),
  onStep: vi.fn(),
  onPick: vi.fn(),
  onIgnite: vi.fn(),
  onEnd: vi.fn(),
};

const open = () => {
  const game = new MatchStriking(box, on);
  const pass = (ms: number) => {
    for (let time = 0; time < ms; time += 16) game.update(16);
  };
  /** A touch that is let go where it ends. */
  const drag = (...way: Point[]) => {
    const [from, ...rest] = way;
    const isTaken = from !== undefined && game.touch(from);
    for (const at of rest) {
      game.move(at);
      pass(200);
    }
    game.release();
    return isTaken;
  };
  return { game, pass, drag };
};

const above = (at: Point, way: number) => ({ x: at.x, y: at.y - way });

beforeEach(() => {
  vi.clearAllMocks();
});

test('a match is chosen once, and however little it was pulled it can be struck', () => {
  const { game, pass, drag } = open();
  expect(drag(slotOf(1))).toBe(false);
  pass(600);
  expect(drag({ x: 5, y: slotOf(1).y })).toBe(false);
  expect(drag(slotOf(1))).toBe(true);
  expect(drag(slotOf(3))).toBe(false);
  pass(1500);
  expect(game.step).toBe(Step.Waiting);
  expect(on.onPick.mock.calls.map(([{ id }]) => id)).toEqual([2]);
});

test('the quickest stroke lights a match', () => {
  const { game, pass, drag } = open();
  pass(600);
  drag(slotOf(0));
  pass(1500);
  game.touch(STRIKE);
  game.move(above(STRIKE, STRIKE.y - IGNITION + 5));
  game.release();
  expect(game.step).toBe(Step.Flying);
  expect(on.onIgnite).toHaveBeenCalledTimes(1);
});

test('a stroke that ends too early can be made again, and a burning match lands wherever it is let go', () => {
  const { game, pass, drag } = open();
  pass(600);
  drag(slotOf(4), above(slotOf(4), 40));
  pass(1500);
  for (const way of [10, STRIKE.y - IGNITION - 5]) {
    expect(drag(STRIKE, above(STRIKE, way))).toBe(true);
    expect(game.step).toBe(Step.Waiting);
    pass(500);
  }
  expect(on.onIgnite).not.toHaveBeenCalled();
  drag(STRIKE, above(STRIKE, STRIKE.y - IGNITION + 20), { x: -300, y: 5 * MATCH.height });
  expect(game.step).toBe(Step.Flying);
  expect(on.onIgnite.mock.calls.map(([{ id }]) => id)).toEqual([5]);
  pass(3000);
  expect(on.onEnd.mock.calls.map(([{ id }]) => id)).toEqual([5]);
});
