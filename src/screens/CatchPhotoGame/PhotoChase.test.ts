import { afterEach, beforeEach, expect, it, test, vi } from 'vitest';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';
import { judgeShot } from './judgeShot';
import { PhotoChase } from './PhotoChase';
import { CATCH_PHOTO_GAME_HOLE } from './photoLayout';
import { CATCH_PHOTO_GAME_JUMP_CONFIGS, dealRounds, type Round } from './rounds';
import { drawFlips, runOf, timesOf } from './run';

const events = {
  onSound: vi.fn(),
  onStart: vi.fn(),
  onShot: vi.fn(),
  onChange: vi.fn(),
  onEnd: vi.fn(),
};

beforeEach(() => {
  vi.clearAllMocks();
});
afterEach(() => vi.restoreAllMocks());

const open = () => {
  const game = new PhotoChase(events);
  const pass = (ms: number) => {
    for (let passed = 0; passed < ms; passed += 16) {
      game.update(16);
      game.send();
    }
  };
  pass(2016);
  return { game, pass };
};

test.each([
  { what: 'his middle at the left edge', x: 70, size: 100, ratio: 0.4, offset: 0, isInside: true },
  { what: 'him a little too far left', x: 69.9, size: 100, ratio: 0.4, offset: 0, isInside: false },
  { what: 'his middle at the right edge', x: 90, size: 100, ratio: 0.4, offset: 0, isInside: true },
  {
    what: 'him a little too far right',
    x: 90.1,
    size: 100,
    ratio: 0.4,
    offset: 0,
    isInside: false,
  },
  { what: 'an offset that he faces', x: 90, size: 100, ratio: 0.4, offset: 5, isInside: false },
])('a photo with $what', ({ x, size, ratio, offset, isInside }) => {
  const judged = judgeShot({
    characterPositionX: x,
    characterSize: size,
    judgementSizeRatio: ratio,
    imageJudgementOffset: offset,
    characterScaleX: 1,
    holeLeft: 100,
    holeWidth: 60,
  });
  expect(judged).toEqual({ isInside, result: isInside ? 'success' : 'fail' });
});

it('runs to the right and back, slowly at the edges', () => {
  const [, , third] = dealRounds();
  const run = runOf(third as Round, []);
  const size = 0.2 * SCREEN_HEIGHT;
  const middle = (SCREEN_WIDTH - size) / 2;
  expect(run(0)).toMatchObject({ x: -size, scaleX: -1 });
  expect(run(500).x).toBeCloseTo(middle, 0);
  expect(run(999.9).x).toBeCloseTo(SCREEN_WIDTH, 0);
  expect(run(1500)).toMatchObject({ scaleX: 1, x: expect.closeTo(middle, 0) });
  expect(run(550).x - run(450).x).toBeGreaterThan(3 * (run(100).x - run(0).x));
});

it('jumps as its row says, and somersaults outlast their jump', () => {
  const rows = CATCH_PHOTO_GAME_JUMP_CONFIGS.map((jump) => Object.values(timesOf(jump)));
  expect(rows[0]).toEqual([75, 87, 88, 340]);
  // 360 × 0.35 comes out just below 126.
  expect(rows[3]).toEqual([108, 125, 127, 489]);

  vi.spyOn(Math, 'random').mockReturnValue(0);
  const [jump = { duration: 0, height: 0 }] = CATCH_PHOTO_GAME_JUMP_CONFIGS;
  expect(drawFlips(2, jump)).toEqual([]);
  const [first = 0, second = 0] = drawFlips(3, jump);
  expect(second - first).toBe(500);
});

it('gives one verdict a round, by where he can be seen when the shutter falls', () => {
  const { game, pass } = open();
  game.shoot();
  game.shoot();
  expect(game.roundResults).toEqual(['fail']);
  pass(900);
  game.shoot();
  pass(300);
  expect(game.roundResults).toHaveLength(1);

  const { LEFT, WIDTH } = CATCH_PHOTO_GAME_HOLE;
  while (Math.abs(game.mascot.x - LEFT - WIDTH / 2) > 10) game.update(5);
  const { x } = game.mascot;
  game.shoot();
  pass(200);
  expect(game.mascot.x).toBe(x);
  expect(game.roundResults).toEqual(['fail', 'success']);
  expect(game.shots[1]).toMatchObject({ characterPositionX: x - game.mascot.width / 2 });
});

it('lets no time run out before the next mascot can be seen', () => {
  const { game } = open();
  game.shoot();
  for (let passed = 0; passed < 20_000; passed += 16) game.update(16);
  game.shoot();
  expect(game.roundResults).toHaveLength(1);
  game.send();
  game.shoot();
  expect(game.roundResults).toHaveLength(2);
});

it('takes the photo itself when the time is up, and ends after eight', () => {
  const { game, pass } = open();
  pass(5900);
  expect(game.roundResults).toHaveLength(0);
  pass(7 * 7100);
  expect(game.phase).toBe('running');
  while (game.phase === 'running') game.update(16);
  expect(game.phase).toBe('over');
  pass(1900);
  expect(events.onEnd).not.toHaveBeenCalled();
  pass(10_000);
  expect(events.onEnd).toHaveBeenCalledTimes(1);
  expect(game.roundResults).toHaveLength(8);
  expect(new Set(game.shots.map((shot) => shot.characterImageUri)).size).toBe(8);
});
