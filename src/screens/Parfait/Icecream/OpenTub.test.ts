import { beforeEach, expect, it, vi } from 'vitest';
import { ParfaitFoodType as Kind } from '../../../api/enums';
import type { ParfaitContainer } from '../../../api/ParfaitFood';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import type { Point } from '../../../platform/contract';
import { OpenTub } from './OpenTub';
import { PAD } from './ScoopingPad';

const events = {
  onReady: vi.fn(),
  onWipe: vi.fn(),
  onGrow: vi.fn(),
  onCancel: vi.fn(),
  onCollect: vi.fn(),
  onFly: vi.fn(),
  onHeard: vi.fn(),
  onScoop: vi.fn(),
};
beforeEach(() => {
  vi.resetAllMocks();
});

const KINDS = [
  Kind.NoToppingIceCreamScoop,
  Kind.ToppingIceCreamScoop,
  Kind.FullToppingIceCreamScoop,
];

/** With two cherries on its left side, one below the other. */
const open = (kinds = KINDS) => {
  const cherry = { uri: 'cherry', size: 100, left: 100, width: 1, height: 1 };
  const tub = new OpenTub(
    {
      parfaitScoopingModal: {
        toppingInfo: JSON.stringify([
          { ...cherry, id: 1, bottom: 700 },
          { ...cherry, id: 2, bottom: 300 },
        ]),
      },
      parfaitFoods: kinds.map((type) => ({ type, foodBoxImage: `${type},eaten` })),
    } as ParfaitContainer,
    () => 0,
    events,
  );
  const pass = (ms: number) => {
    for (let left = ms; left > 0; left -= 20) tub.update(20);
  };
  pass(1200);
  /** Where the scooper is, in shares of the tub. */
  const under = ([x, y]: [number, number]): Point => ({
    x: PAD.left + x * PAD.width,
    y: PAD.top + y * PAD.height + 0.08 * SCREEN_HEIGHT,
  });
  const drag = (...way: [number, number][]) => {
    way.forEach((at, i) => {
      if (i === 0) tub.pad.touch(under(at));
      else tub.pad.move(under(at));
      pass(20);
    });
    tub.pad.release();
    pass(3000);
  };
  return { tub, drag, pass, under };
};

it.each([
  { name: 'past all toppings', x: 0.8, kind: Kind.NoToppingIceCreamScoop },
  { name: 'over one of them', x: 0.18, to: 0.4, kind: Kind.ToppingIceCreamScoop },
  { name: 'over both', x: 0.18, kind: Kind.FullToppingIceCreamScoop },
  { name: 'over both between two frames', x: 0.18, frames: 2, kind: Kind.FullToppingIceCreamScoop },
])('a way $name decides what the scoop is', ({ x, to = 0.8, frames = 9, kind }) => {
  const { drag } = open();
  const steps = Array.from({ length: frames }, (_, i): [number, number] => [
    x,
    0.1 + (i * (to - 0.1)) / (frames - 1),
  ]);
  // Then to the right, where nothing lies, for the ball to be full.
  const across = Array.from({ length: 20 }, (_, i): [number, number] => [i % 2 ? 0.9 : 0.5, to]);
  drag(...steps, ...across);
  expect(events.onScoop).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ type: kind }));
});

it.each<{ name: string; way: [number, number][] }>([
  { name: 'a tap', way: [[0.5, 0.3]] },
  {
    name: 'a twitch',
    way: [
      [0.5, 0.3],
      [0.5, 0.33],
    ],
  },
])('$name makes no scoop, and the next try does', ({ way }) => {
  const { tub, drag } = open();
  drag(...way);
  expect([tub.isBusy, events.onScoop.mock.calls]).toEqual([false, []]);
  drag([0.5, 0.2], [0.5, 0.6]);
  expect(events.onScoop).toHaveBeenCalledOnce();
});

it('a small ball rolls on by itself, until it is full or at the end', () => {
  const { tub, pass, under } = open();
  tub.pad.touch(under([0.5, 0.2]));
  tub.pad.move(under([0.5, 0.4]));
  pass(20);
  const small = tub.pad.ball;
  tub.pad.release();
  pass(300);
  expect(tub.pad.ball).toBeGreaterThan(small);
  expect(events.onFly).not.toHaveBeenCalled();
  pass(2000);
  expect(events.onScoop).toHaveBeenCalledOnce();
});

it('a tub without such a scoop can be tried again', () => {
  const { tub, drag } = open([Kind.FullToppingIceCreamScoop]);
  drag([0.8, 0.1], [0.8, 0.9]);
  expect([tub.isBusy, events.onScoop.mock.calls]).toEqual([false, []]);
  expect(tub.pad.touch({ x: PAD.left + 0.5 * PAD.width, y: PAD.top + 0.4 * PAD.height })).toBe(
    true,
  );
});
