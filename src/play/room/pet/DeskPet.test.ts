import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DeskPet } from './DeskPet';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

const GRIP = 30;

const touched = (tapDuration?: number) => {
  const log: string[] = [];
  const actions = {
    tap: () => {
      log.push('tap');
      return tapDuration;
    },
    rest: () => log.push('rest'),
    pick: () => log.push('pick'),
    drag: (dx: number, dy: number) => log.push(`drag ${dx} ${dy}`),
    drop: () => log.push('drop'),
  };
  const pet = new DeskPet(GRIP, { current: actions });
  const touch = (...moves: [number, number][]) => {
    pet.touchStart({ x: 100, y: 500 });
    for (const [dx, dy] of moves) pet.touchMove({ x: 100 + dx, y: 500 + dy });
    pet.touchEnd();
  };
  return { log, touch };
};

test.each<{ gesture: string; move: [number, number]; is: string[] }>([
  { gesture: 'a touch', move: [0, 0], is: ['tap'] },
  { gesture: 'a pull sideways', move: [60, -40], is: ['tap'] },
  { gesture: 'a pull down', move: [0, 80], is: ['tap'] },
  { gesture: 'a short pull up', move: [0, -29], is: ['tap'] },
  { gesture: 'a long pull up', move: [10, -30], is: ['pick', 'drag 10 -30', 'drop'] },
])('$gesture does $is', ({ move, is }) => {
  const { log, touch } = touched();
  touch(move);
  expect(log).toEqual(is);
});

test('a playing pet takes no second tap, rests when it has played, and can be tapped again', () => {
  const { log, touch } = touched(900);
  touch();
  touch();
  vi.advanceTimersByTime(899);
  expect(log).toEqual(['tap']);
  vi.advanceTimersByTime(1);
  touch();
  expect(log).toEqual(['tap', 'rest', 'tap']);
});

test('a playing pet can be picked up, and does not jump back to rest in the hand', () => {
  const { log, touch } = touched();
  touch();
  touch([0, -50]);
  vi.advanceTimersByTime(5000);
  expect(log).toEqual(['tap', 'pick', 'drag 0 -50', 'drop']);
});
