import { beforeEach, expect, it, vi } from 'vitest';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';
import { Assembly } from './Assembly';
import { CharacterStatus, Feast, MOUTH } from './Feast';
import { placeParts } from './mascotParts';
import { sampleMascot } from './sampleMascot';

const H = SCREEN_HEIGHT;
const BELOW = { x: 100, y: 0.8 * H };
const ABOVE = { x: 100, y: 0.5 * H };

const onSound = vi.fn();
const events = {
  onSound,
  onBody: vi.fn(),
  onComplete: vi.fn(),
  onBite: vi.fn(),
  onChange: vi.fn(),
  onEnd: vi.fn(),
};
beforeEach(() => {
  vi.clearAllMocks();
});
const heard = () => onSound.mock.calls.flat();

const pass = (game: Assembly | Feast, ms: number) => {
  for (let passed = 0; passed < ms; passed += 10) game.update(10);
};

it('hangs a crooked mascot on one part, and keeps him crooked', () => {
  const crooked = sampleMascot.map((one) =>
    one.key === 'hat' ? { ...one, left: -0.1, top: 0.9 } : one,
  );
  const dropped = placeParts(crooked);
  const at = { x: 50, y: 80 };
  const hung = placeParts(crooked, { key: 'mouth', at, scale: 0.5 });
  const placeOf = (parts: typeof hung, name: string) =>
    parts.find(({ part }) => part.key === name) ?? { left: NaN, top: NaN, width: 0, height: 0 };
  const mouth = placeOf(hung, 'mouth');
  expect(mouth.left + mouth.width / 2).toBeCloseTo(at.x);
  expect(mouth.top + mouth.height / 2).toBeCloseTo(at.y);
  const apart = (parts: typeof hung) => placeOf(parts, 'hat').left - placeOf(parts, 'mouth').left;
  expect(apart(hung)).toBeCloseTo(apart(dropped) / 2);
  expect(hung.map(({ part }) => part.key).slice(0, 2)).toEqual(['body', 'head']);
  // Without the part that he hangs on he stays where he was.
  const [first] = crooked;
  expect(placeParts(first ? [first] : [], { key: 'mouth', at })[0]?.left).toBe(dropped[0]?.left);
});

it('takes the body from below, and puts it back unless it is dropped above', () => {
  const game = new Assembly(events);
  expect(game.take(ABOVE)).toBe(false);
  expect(heard()).toEqual([]);
  game.take(BELOW);
  game.drop(BELOW);
  expect(game.positions).toEqual([]);
  expect(game.pieces[0]).toMatchObject({ x: SCREEN_WIDTH / 2 });
  game.take(BELOW);
  game.drop(ABOVE);
  expect(events.onBody).toHaveBeenCalledTimes(1);
  const [body] = game.positions;
  const { width = 0, height = 0 } = game.pieces[0] ?? {};
  expect(body).toEqual({
    key: 'body',
    left: Math.floor(((100 - width / 2) / H) * 1e6) / 1e6,
    top: Math.floor(((0.5 * H - height - 40) / H) * 1e6) / 1e6,
  });
});

it('puts a piece back when the phone takes its touch away', () => {
  const game = new Assembly(events);
  for (const piece of game.pieces.slice(0, 2)) {
    const { x, y } = piece;
    game.take(BELOW);
    game.drop({ x: 0, y: 0.3 * H }, true);
    expect(piece).toMatchObject({ x, y, opacity: 1 });
    game.take(BELOW);
    game.drop(ABOVE);
    pass(game, 600);
  }
  expect(game.positions).toHaveLength(2);
});

it('hides what was dropped until the last piece lies, however quick the player is', () => {
  const game = new Assembly(events);
  const seen = () => game.pieces.filter(({ opacity }) => opacity > 0).map(({ part }) => part.key);
  game.take(BELOW);
  game.drop(ABOVE);
  pass(game, 100);
  // While the body still fades.
  game.take(BELOW);
  expect(seen()).toEqual(['head']);
  game.drop({ x: 30, y: 0.3 * H });
  pass(game, 600);
  expect(seen()).toEqual(['left_eye']);
  game.take(ABOVE);
  game.drop(ABOVE);
  pass(game, 600);
  expect(game.pieces[3]?.x).toBeCloseTo(ABOVE.x + 0.02 * H);
  for (let i = 3; i < 12; i++) {
    game.take(BELOW);
    game.drop({ x: 10 * i, y: 300 });
  }
  expect(game.take(BELOW)).toBe(false);
  pass(game, 200);
  expect(seen()).toHaveLength(12);
  expect(game.pieces.map(({ position }) => position)).toEqual(game.positions);
  expect(events.onComplete).toHaveBeenCalledTimes(1);

  game.reset();
  expect([seen(), game.positions]).toEqual([['body'], []]);
});

it('blows out the candles with the first touch, and needs a new one for each slice', () => {
  const side = { width: 100, height: 100 };
  const feast = new Feast({ candles: 4, blows: 3, slices: 2 }, side, side, events);
  const { Wang, Eating, Default } = CharacterStatus;
  /** Where a finger holds a slice to the mouth. */
  const fed = { x: MOUTH.x, y: MOUTH.y + 90 };
  expect(feast.take(BELOW)).toBe(false);
  pass(feast, 100);
  feast.take(BELOW);
  expect(heard()).toEqual(['blow']);
  pass(feast, 800);
  expect(feast.cake.look).toBe('cake0');

  feast.take(BELOW);
  pass(feast, 20);
  expect([feast.status, feast.cake.look, feast.slice.look]).toEqual([Wang, 'cake1', 'slice0']);
  feast.drop();
  pass(feast, 20);
  expect([feast.status, feast.cake.look, feast.slice.look]).toEqual([Default, 'cake0', null]);

  feast.take(BELOW);
  feast.move(fed);
  pass(feast, 20);
  expect([feast.status, feast.eaten]).toEqual([Eating, 1]);
  // The finger stays at the mouth.
  pass(feast, 5000);
  expect(feast.eaten).toBe(1);
  feast.drop();

  feast.take(fed);
  pass(feast, 200);
  expect(feast.eaten).toBe(1);
  pass(feast, 200);
  expect(feast.eaten).toBe(2);
  expect(feast.take(BELOW)).toBe(false);
  pass(feast, 1900);
  expect(events.onEnd).not.toHaveBeenCalled();
  pass(feast, 5000);
  expect(events.onEnd).toHaveBeenCalledTimes(1);
});
