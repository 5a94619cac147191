import { beforeEach, expect, it, vi } from 'vitest';
import { fanMeeting } from '../../../server/tycoon/fanMeeting';
import type { Point } from '../../platform/contract';
import { FanMeeting, FanSignGameStatus, GOAL } from './FanMeeting';

/** Everybody wishes for two lines. */
const dash = { name: 'Dash', imagePath: '' };
const info = {
  ...fanMeeting,
  tycoonGameMissions: [{ id: 1, tycoonGameMissionSymbols: [dash, dash] }],
};
const LINE: Point[] = [0, 40, 80, 120].map((x) => ({ x, y: 10 }));
const TAP: Point[] = [LINE, LINE].flatMap((line) => line.slice(0, 1));

const events = {
  onSound: vi.fn(),
  onStroke: vi.fn(),
  onJoy: vi.fn(),
  onChange: vi.fn(),
  onGift: vi.fn(),
  onEnd: vi.fn(),
};
beforeEach(() => {
  vi.clearAllMocks();
});

const open = (hasGuest: boolean) => {
  const game = new FanMeeting(info, hasGuest, events);
  const pass = (ms: number) => {
    for (let passed = 0; passed < ms; passed += 16) game.update(16);
  };
  const until = (holds: () => boolean) => {
    for (let i = 0; i < 2000 && !holds(); i++) pass(16);
    expect(holds()).toBe(true);
  };
  const greet = () => until(() => game.wish !== undefined);
  const sign = () => {
    greet();
    game.draw(LINE);
    game.draw(LINE);
  };
  const signForAll = () => {
    for (let i = 0; i < GOAL; i++) sign();
  };
  const isOver = () => events.onEnd.mock.calls.length > 0;
  return { game, pass, until, greet, sign, signForAll, isOver };
};

it('ends after seven glad fans', () => {
  const { game, until, signForAll, isOver } = open(false);
  signForAll();
  until(isOver);
  expect(game.signed.amount).toBe(GOAL);
  expect(game.isSpecialGuestSuccess).toBeUndefined();
  expect(events.onGift).not.toHaveBeenCalled();
});

it('lets the famous guest ask, and ends when the present has been taken', () => {
  const { game, until, sign, signForAll, isOver } = open(true);
  signForAll();
  sign();
  expect([game.isSpecialGuestSuccess, game.timer.look]).toEqual([true, null]);
  until(() => events.onGift.mock.calls.length > 0);
  expect(isOver()).toBe(false);
  game.endGift();
  until(isOver);
});

it('ends without a present when the guest had to wait too long', () => {
  const { game, pass, until, greet, signForAll, isOver } = open(true);
  signForAll();
  greet();
  pass(13_600);
  expect(game.isSpecialGuestSuccess).toBe(false);
  until(isOver);
  expect(events.onGift).not.toHaveBeenCalled();
});

it('forgives a wrong stroke, and no waiting', () => {
  const { game, pass, until, greet, sign } = open(false);
  game.draw(LINE);
  expect(events.onStroke).not.toHaveBeenCalled();
  greet();
  const first = game.fans[0];
  game.draw(TAP);
  expect([first?.look, game.wish?.isCorrect]).toEqual(['bad', false]);
  pass(620);
  expect([first?.look, game.wish?.isCorrect]).toEqual(['waiting', null]);
  game.draw(LINE);
  expect(game.wish?.currentQuestionIndex).toBe(1);

  pass(13_000);
  expect([game.wish, first?.look, game.emotion]).toEqual([undefined, 'bad', 'wrongFace']);
  until(() => game.fans[0] !== first);
  sign();
  expect(game.signed.amount).toBe(1);
});

it('never shows a fan twice in a row, however many fail', () => {
  const { game, pass, greet } = open(false);
  const seen = Array.from({ length: 25 }, () => {
    greet();
    const [fan] = game.fans;
    pass(13_600);
    return fan?.record;
  });
  expect(seen.filter((fan, i) => fan === seen[i + 1])).toEqual([]);
  expect(game.status).toBe(FanSignGameStatus.PLAYING);
});
