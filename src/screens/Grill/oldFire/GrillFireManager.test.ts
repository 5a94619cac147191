import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fakeGrillFood } from '../../../../test/fakeGrillFood';
import { GrillFoodType } from '../../../api/enums';
import type { GrillFood, GrillFoods } from '../../../api/GrillFood';
import type { GrillInfo, GrillPreset } from '../../../api/GrillInfo';
import { SCREEN_HEIGHT as H, SCREEN_WIDTH as W } from '../../../kit/layout';
import { GrillFireManager } from './GrillFireManager';
import { createGiftBoxLookup } from './giftBoxes';

const FRAME = 16;
const OVER_FIRE = { x: 0.5 * W, y: 0.6 * H };

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const gift = (more: Partial<GrillFood> = {}) =>
  fakeGrillFood(100, 2, { type: GrillFoodType.GIFTBOX, ...more });

const preset = (weight: number, ...ids: number[]): GrillPreset => ({
  weight,
  // The last one comes first.
  grillPresetFoods: ids.map((id, i) => ({ orderIndex: -i, grillFood: fakeGrillFood(id, 2) })),
});

const light = (grillFoods: GrillFoods, grillPresets: GrillPreset[] = []) => {
  const events = { onSound: vi.fn(), onChime: vi.fn(), onHaptic: vi.fn(), onFinale: vi.fn() };
  const grillInfo = { grillPresets, matchBox: { matchBoxSticks: [] } } as unknown as GrillInfo;
  const fire = new GrillFireManager({ grillFoods, grillInfo, matchId: 1 }, events);
  const pass = (ms: number) => {
    for (let left = ms; left > 0; left -= FRAME) {
      vi.advanceTimersByTime(FRAME);
      fire.update(FRAME);
    }
  };
  /** Holds each stick over the fire in turn, for so long. */
  const holdAll = (ms = 6000) => {
    for (const stick of fire.sticks) {
      stick.touch(OVER_FIRE);
      pass(ms);
      stick.release();
    }
  };
  const ids = () => fire.foods.map((stick) => stick.map(({ id }) => id));
  pass(FRAME);
  return { fire, events, pass, holdAll, ids };
};

test('neighbouring presents share a preset of their number, dealt from the top', () => {
  const stick = [gift(), gift(), fakeGrillFood(1), gift()];
  const lookup = createGiftBoxLookup([stick, [gift()]], [preset(1, 7), preset(1, 8, 9)]);
  expect(Object.fromEntries([...lookup].map(([place, { id }]) => [place, id]))).toEqual({
    '0-1': 9,
    '0-0': 8,
    '0-3': 7,
    '1-0': 7,
  });
});

test.each<[name: string, foods: GrillFoods, presets: GrillPreset[], left: number[][]]>([
  ['plain sticks', [[fakeGrillFood(1), fakeGrillFood(2)], [fakeGrillFood(3)]], [], [[1, 2], [3]]],
  ['a present', [[fakeGrillFood(1), gift()]], [preset(1, 7)], [[1, 7]]],
  ['a present that no preset fills', [[gift(), gift()]], [preset(1, 7)], [[100, 100]]],
  [
    'a present with another present in it',
    [[gift()]],
    [{ grillPresetFoods: [{ orderIndex: 1, grillFood: gift({ id: 101 }) }] }],
    [[101]],
  ],
  [
    'a present with a food of one picture',
    [[gift()]],
    [{ grillPresetFoods: [{ orderIndex: 1, grillFood: fakeGrillFood(7, 1) }] }],
    [[7]],
  ],
  ['foods that are done from the start', [[fakeGrillFood(1, 1)], []], [], [[1], []]],
  ['no stick at all', [], [], []],
])(
  '%s: all of it gets done, and the show gets what the fire has left',
  (_, foods, presets, left) => {
    const { holdAll, pass, ids, events } = light(foods, presets);
    holdAll();
    pass(1500);
    expect(ids()).toEqual(left);
    expect(events.onFinale).toHaveBeenCalledTimes(1);
  },
);

test('what was in a present may change in a coloured fire, once', () => {
  const inside = fakeGrillFood(7, 3, {
    grillFoodChanges: [
      { matchStickId: 1, changedGrillFood: fakeGrillFood(8, 2), changingFrame: 1 },
      { matchStickId: 2, changedGrillFood: fakeGrillFood(9, 2), changingFrame: 1 },
    ],
  });
  const { fire, holdAll, ids, events } = light(
    [[gift()]],
    [{ grillPresetFoods: [{ orderIndex: 0, grillFood: inside }] }],
  );
  holdAll();
  expect(ids()).toEqual([[8]]);
  expect(events.onChime.mock.calls.flat()).toEqual(['poof', 'poof', 'complete']);
  expect(fire.pictures).toEqual(expect.arrayContaining(['/100-0.png', '/7-0.png', '/8-1.png']));
});

test('sticks are taken in their order, and cook only over the fire, from the top down', () => {
  const { fire, pass } = light([[fakeGrillFood(1, 9), fakeGrillFood(2, 9)], [fakeGrillFood(3, 9)]]);
  const [first, second] = fire.sticks;
  const stages = () => first?.foods.map(({ stage }) => stage);
  expect(second?.touch(OVER_FIRE)).toBe(false);
  expect(first?.touch(OVER_FIRE)).toBe(true);
  pass(900);
  expect(stages()).toEqual([0, 3]);
  // High above the flames.
  first?.move({ x: 0.5 * W, y: 0.2 * H });
  pass(900);
  expect(stages()).toEqual([0, 3]);
  expect(fire.noise.isFrying).toBe(false);
  first?.release();
  pass(900);
  expect(stages()).toEqual([0, 3]);
  expect(second?.touch(OVER_FIRE)).toBe(false);
});
