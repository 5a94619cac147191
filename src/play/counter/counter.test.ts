import { describe, expect, it, test, vi } from 'vitest';
import { SCREEN_HEIGHT as H } from '../../kit/layout';
import type { Container } from './Container';
import { Counter, type Target } from './Counter';
import { HeldFood } from './HeldFood';
import { LiftedTarget } from './LiftedTarget';
import { placeUnder } from './placeUnder';
import { RowScroll } from './RowScroll';

const FRAME = 16;

describe('the place under a held thing', () => {
  const places = [
    { name: 'left', x: 0, y: 100, width: 100, height: 50 },
    { name: 'right', x: 100, y: 100, width: 100, height: 50 },
  ];
  // It touches with the middle of its lower half: 20 wide and 20 high.
  it.each([
    { x: 50, y: 100, name: 'left' },
    { x: 95, y: 100, name: 'left' },
    { x: 105, y: 100, name: 'right' },
    { x: 100, y: 100, name: 'left' },
    { x: 50, y: 81, name: 'left' },
    { x: 50, y: 80, name: undefined },
    { x: 210, y: 100, name: undefined },
  ])('at $x, $y is $name', ({ name, ...at }) => {
    expect(placeUnder(places, { ...at, width: 40, height: 40 })?.name).toBe(name);
  });
});

/** A row of 1000 layout units, of which the first 300 are seen. */
const row = () => {
  const scrollTo = vi.fn();
  return { scroll: new RowScroll(2, 700, scrollTo), scrollTo };
};

describe('a row that is dragged along', () => {
  it.each([
    { name: 'goes twice as far as the finger', way: [[-30, 0]], to: 160 },
    { name: 'also up to its limit below the start', way: [[-30, 0.08 * H]], to: 160 },
    { name: 'stays while the finger goes down', way: [[-30, 0.081 * H]], to: null },
    {
      name: 'goes on from there when it comes back',
      way: [
        [-30, 0.2 * H],
        [-40, 0],
      ],
      to: 120,
    },
    { name: 'ends where it begins', way: [[200, 0]], to: 0 },
    { name: 'ends where it ends', way: [[-900, 0]], to: 700 },
  ])('$name', ({ way, to }) => {
    const { scroll, scrollTo } = row();
    scroll.report(100);
    scroll.start({ x: 0, y: 0 });
    for (const [x = 0, y = 0] of way) scroll.move({ x, y }, false);
    scroll.render();
    expect(scrollTo.mock.calls).toEqual(to === null ? [] : [[to]]);
  });

  it('stays over a place that is aimed at, and doesn’t listen to old news', () => {
    const { scroll, scrollTo } = row();
    scroll.start({ x: 0, y: 0 });
    scroll.move({ x: -50, y: 0 }, false);
    scroll.move({ x: -80, y: 0 }, true);
    scroll.report(20);
    scroll.stop();
    expect(scrollTo.mock.calls).toEqual([[100]]);
  });
});

test('what is lifted grows about its middle, and comes down again from wherever it was', () => {
  const tray = new LiftedTarget({ width: 200, height: 100, top: 400, entrance: 0 });
  const rest = tray.box;
  tray.lift();
  tray.update(100);
  tray.settle(90);
  const { y } = tray.box;
  expect(y).toBeLessThan(rest.y);
  tray.update(90);
  expect(tray.box.y).toBe(y);
  tray.update(200);
  expect(tray.box).toEqual(rest);
  tray.lift();
  tray.update(200);
  expect(tray.box.width).toBeCloseTo(216);
  expect(tray.box.x + 108).toBeCloseTo(rest.x + 100);
});

const dish = (id: number, state: Container<string>['state'] = 'open'): Container<string> => ({
  id,
  name: `Dish ${id}`,
  state,
  pictures: { open: '', taken: '', locked: '', comingSoon: '' },
  left: 0,
  bottom: 0,
  width: 10,
  height: 10,
  helping: { picture: 'full', emptied: 'empty', width: 20, height: 20 },
  food: `food ${id}`,
});

/** Below 500 there is a plate that takes everything but food 2. */
const counterWithPlate = () => {
  const said: string[] = [];
  const target: Target<string, string> = {
    lift: () => {},
    settle: () => {},
    ask: (food, { y }) => (y > 500 ? food : null),
    hint: (food) => said.push(`hint ${food}`),
    take: (food) => (food === 'food 2' ? 'refused' : 'taken'),
    update: () => {},
    render: () => {},
  };
  const counter = new Counter(new HeldFood(() => 50), target, row().scroll, (moment, { id }) =>
    said.push(`${moment} ${id}`),
  );
  const carry = (container: Container<string>, y: number) => {
    counter.take(container, { x: 0, y: 0 });
    counter.move({ x: 0, y });
    counter.release();
  };
  return { counter, said, carry };
};

describe('a helping', () => {
  it.each([
    { name: 'falls where it was shown to fall', id: 1, y: 600, end: 'taken 1', left: 'empty' },
    { name: 'stays in the scoop', id: 2, y: 600, end: 'refused 2', left: 'full' },
    { name: 'is lost over nothing', id: 1, y: 540, end: 'lose 1', left: null },
  ])('$name', ({ id, y, end, left }) => {
    const { counter, said, carry } = counterWithPlate();
    carry(dish(id), y);
    expect(said.at(-1)).toBe(end);
    expect(said[1]).toBe(`hint ${y > 550 ? `food ${id}` : null}`);
    expect(counter.held.picture).toBe(left);
    counter.update(200);
    expect(counter.held.picture).toBeNull();
  });

  it('is alone in the hand, and never from a locked dish', () => {
    const { counter, said } = counterWithPlate();
    expect(counter.take(dish(3, 'locked'), { x: 0, y: 0 })).toBe(false);
    expect(counter.take(dish(1), { x: 0, y: 0 })).toBe(true);
    expect(counter.take(dish(4), { x: 0, y: 0 })).toBe(false);
    counter.update(FRAME);
    counter.release();
    counter.release();
    expect(said).toEqual(['take 1', 'hint null', 'lose 1']);
  });
});
