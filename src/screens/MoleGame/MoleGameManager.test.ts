import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { moleGameInfo } from '../../../server/moles/record';
import type { MoleGameInfo } from '../../api/MoleGameAPI';
import { HoleStatus } from './Hole';
import { MoleGameManager } from './MoleGameManager';

const OPENING = 2400;
const LASTS = 74_100;

/** Every draw comes out as the middle one. */
beforeEach(() => {
  vi.spyOn(Math, 'random').mockReturnValue(0.5);
});
afterEach(() => vi.restoreAllMocks());

const play = (changes: Partial<MoleGameInfo['difficultyInfo']> = {}, isPoppingTime = false) => {
  const events = {
    onSound: vi.fn(),
    onPop: vi.fn(),
    onOuch: vi.fn(),
    onOver: vi.fn(),
    onEnd: vi.fn(),
  };
  const difficultyInfo = { ...moleGameInfo.difficultyInfo, ...changes };
  const game = new MoleGameManager({ ...moleGameInfo, difficultyInfo }, isPoppingTime, events);
  const pass = (ms: number) => {
    for (let left = ms; left > 0; left -= 16) game.update(Math.min(16, left));
  };
  const out = () => game.holes.filter(({ status }) => status === HoleStatus.UP);
  /** Hits whoever is out. How many were there? */
  const hitAll = () => {
    const holes = out();
    for (const hole of holes) game.touch(hole);
    return holes.length;
  };
  return { game, events, pass, out, hitAll };
};

it('sends the first monster up as soon as the conjurer is there', () => {
  const { events, pass, out } = play();
  pass(OPENING - 40);
  expect(events.onSound.mock.calls.flat()).toEqual(['ready', 'go']);
  expect(out()).toHaveLength(0);
  pass(60);
  expect(out()).toHaveLength(1);
});

it('counts a monster once, and frees its hole soon after', () => {
  const { game, events, pass, out } = play();
  pass(OPENING + 50);
  const [hole] = out();
  if (!hole) throw new Error('Nobody came');
  game.touch(hole);
  game.touch(hole);
  expect(game.points.amount).toBe(100);
  expect(events.onSound).toHaveBeenLastCalledWith('monster');
  pass(250);
  expect(hole.status).toBe(HoleStatus.CATCHED);
  pass(70);
  expect(hole.status).toBe(HoleStatus.READY);
});

it('lets nobody be hit for a moment after the friend was', () => {
  const { game, events, pass, hitAll } = play({ zerizProb: 1, firstPatternSpeed: 300 });
  pass(OPENING + 400);
  expect(hitAll()).toBe(2);
  expect(events.onOuch).toHaveBeenCalledTimes(1);
  expect(game.points.amount).toBe(0);
  pass(1100);
  hitAll();
  expect(events.onOuch).toHaveBeenCalledTimes(1);
  pass(60);
  hitAll();
  expect(events.onOuch).toHaveBeenCalledTimes(2);
});

it('gives coins from the second level on, up to the most that may be caught', () => {
  const { game, events, pass, hitAll } = play({ hasPopProb: 1, maxCatchPopBonus: 25 });
  const hitFor = (ms: number) => {
    for (let passed = 0; passed < ms; passed += 200) {
      hitAll();
      pass(200);
    }
  };
  pass(OPENING);
  hitFor(29_000);
  expect(game.pops.amount).toBe(0);
  hitFor(15_000);
  expect(game.pops.amount).toBe(30);
  // The one after the last coin told that there are no more.
  expect(events.onPop).toHaveBeenCalledTimes(4);
});

it.each([
  { isPoppingTime: false, after: 1500 },
  { isPoppingTime: true, after: 1500 + 2500 },
])('ends $after ms after its time, once', ({ isPoppingTime, after }) => {
  const { game, events, pass, out } = play({}, isPoppingTime);
  pass(OPENING + LASTS);
  expect(events.onOver).toHaveBeenCalledTimes(1);
  expect(game.currentPatternLevel).toBe(3);
  pass(150);
  expect(out()).toHaveLength(0);
  pass(after - 250);
  expect(events.onEnd).not.toHaveBeenCalled();
  pass(10_000);
  expect(events.onEnd).toHaveBeenCalledTimes(1);
});
