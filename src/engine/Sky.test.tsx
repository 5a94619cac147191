import { act, render } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { GameObject } from './GameObject';
import type { Thrown } from './planFlight';
import { Sky } from './Sky';
import { SkyView } from './SkyView';

/** Flies for 160 ms. */
class Coin extends GameObject implements Thrown {
  override speed = 1;
  /** How often it comes back. */
  returns = 0;

  readonly look = 'coin.png';

  constructor() {
    super(0, 0, 10, 10);
  }

  get isOver() {
    return this.x >= 160;
  }

  comesAgain() {
    this.x = 0;
    this.returns -= 1;
    return this.returns >= 0;
  }
}

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

const pass = (ms: number) => act(() => vi.advanceTimersByTime(ms));

it('tells the end of each flight once, with or without a view', () => {
  const sky = new Sky(3);
  const [plain, late, twice] = [vi.fn(), vi.fn(), vi.fn()];
  sky.toss(new Coin(), { onEnd: plain });
  sky.toss(new Coin(), { delay: 100, onEnd: late });
  sky.toss(Object.assign(new Coin(), { returns: 1 }), { onEnd: twice });
  const ends = () => [plain, late, twice].map((end) => end.mock.calls.flat());
  pass(159);
  expect(ends()).toEqual([[], [], []]);
  pass(1);
  expect(ends()).toEqual([[true], [], []]);
  pass(100);
  expect(ends()).toEqual([[true], [true], []]);
  expect(sky.isEmpty).toBe(false);
  pass(1000);
  expect(ends()).toEqual([[true], [true], [true]]);
  expect(sky.isEmpty).toBe(true);
});

it('ends at once what finds no room or loses its screen', () => {
  const sky = new Sky(1);
  const { unmount } = render(<SkyView sky={sky} />);
  const [first, second, third] = [vi.fn(), vi.fn(), vi.fn()];
  act(() => sky.toss(Object.assign(new Coin(), { returns: 9 }), { onEnd: first }));
  sky.toss(new Coin(), { onEnd: second });
  expect(second.mock.calls).toEqual([[false]]);
  expect(first).not.toHaveBeenCalled();

  unmount();
  sky.toss(new Coin(), { onEnd: third });
  pass(5000);
  expect([first, third].map((end) => end.mock.calls)).toEqual([[[false]], [[false]]]);
});

it('shows each flight once, also to a view that comes later', () => {
  const sky = new Sky(2);
  sky.toss(new Coin());
  pass(60);
  const view = { play: vi.fn(), stop: vi.fn() };
  sky.setCmp(view);
  sky.toss(new Coin());
  pass(1000);
  const played = view.play.mock.calls.map(([place, look, , from]) => [place, look, from]);
  expect(played).toEqual([
    [0, 'coin.png', 60],
    [1, 'coin.png', 0],
  ]);
  expect(view.stop.mock.calls).toEqual([[0], [1]]);
});
