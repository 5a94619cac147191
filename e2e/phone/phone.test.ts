import { afterAll, beforeAll, expect, test } from 'vitest';
import type { Point } from '../../src/platform/contract.ts';
import { type Place, takePresents } from '../game.ts';
import { signForFans } from '../plays/fanSign.ts';
import { BODY, CAKE, PIECES, TO_MOUTH } from '../plays/mascot.ts';
import { sortDolls } from '../plays/quickGames.ts';
import { boilSyrup, eatSkewers, startLive, takeResult, threadSkewer } from '../plays/skewer.ts';
import { type Server, serve } from '../serve.ts';
import { openGame, type PhoneGame } from './game.ts';

let server: Server;
beforeAll(async () => {
  server = await serve({ BUILD: 'phone', SWITCHES: 'allGames,adFree,christmasMarket' });
});
afterAll(() => server.remove());

/** A finger never lies quite still. */
const tap = async ({ fingers, pass }: PhoneGame, { x, y }: Point) => {
  fingers.down({ x, y });
  await pass(50);
  fingers.move({ x: x + 2, y });
  fingers.up();
};

const count = (heard: string[], sound: RegExp) => heard.filter((name) => sound.test(name)).length;

test('a new player eats live, hears every bite, and catches the wheel on the second day', async () => {
  const game = openGame(server.address);
  await game.see('Day 1');
  await startLive(game);
  await threadSkewer(game);
  await boilSyrup(game);
  await eatSkewers(game);
  // Of five skewers with three fruits each.
  expect(count(game.heard, /bite|eating_sound/)).toBe(15);
  await takeResult(game);
  await game.see('Day 2');

  for (const step of [game.page.getByLabel('Tap your reward!'), 'Confirm']) {
    await game.see(step);
    // It has to come to rest first.
    await game.pass(4000);
    await game.press(step);
  }
  await game.see('Quest Rewards');
  await game.pass(4000);
  await tap(game, { x: 20, y: 800 });
  await game.pass(1000);
  const findWheel = async () => (await game.look(/wheel\/(character)/))[0] ?? { x: 0, y: 0 };
  const waitForWheel = () =>
    game.until('the wheel, far from its start', async () => {
      const { x } = await findWheel();
      return x > 200 && x < 300;
    });
  await waitForWheel();
  const { x, y } = await findWheel();
  game.fingers.down({ x, y });
  await game.pass(50);
  game.fingers.move({ x, y: y + 200 });
  game.fingers.up();
  await game.pass(1000);
  expect(await game.page.getByText('Watch ADs').isVisible()).toBe(false);

  await waitForWheel();
  await tap(game, await findWheel());
  await game.see(game.page.getByText('Watch ADs'));
  expect(game.errors).toEqual([]);
});

test('a food leaves from whoever drifts past with it, and he goes all his way once he has it back', async () => {
  const game = openGame(server.address);
  await takePresents(game);
  await game.press('Christmas\nMarket');
  const find = async (picture: RegExp) => (await game.look(picture))[0] ?? { x: 0, y: 0 };
  const penguin = () => find(/(penguin)-/);
  const drift = (isThere: (x: number) => boolean) =>
    game.until('the penguin', async () => isThere((await penguin()).x));
  await drift((x) => x > 600);
  await drift((x) => x < 370);

  const caught = await penguin();
  await tap(game, caught);
  const food = await find(/(candy-cane)/);
  expect(Math.hypot(food.x - caught.x, food.y - caught.y)).toBeLessThan(20);

  await game.pass(1000);
  await tap(game, await find(/(sleigh-front)/));
  await drift((x) => x > 600);
  expect(game.errors).toEqual([]);
});

test('the mascot lowers his arms, and raises them for a cake', async () => {
  const game = openGame(server.address);
  const { fingers, pass, inWindow, page } = game;
  const carry = async (from: Place, to: Place, ms = 100) => {
    fingers.down(inWindow(from));
    await pass(100);
    fingers.move(inWindow(to));
    await pass(ms);
    fingers.up();
    await pass(300);
  };
  await takePresents(game);
  await game.press('Pobbi Puzzle');
  await game.see('Drag the pieces into place!');
  await pass(1000);
  const mukbang = page.getByText('Mukbang', { exact: true });
  for (const place of [BODY, ...PIECES.slice(1), ...PIECES.slice(1)])
    if (!(await mukbang.isVisible())) await carry(place, place === BODY ? [0.5, 0.55] : place);
  await game.press('Mukbang');
  // The first touch only blows out the candles.
  await game.press(page.getByLabel('Cake'));
  await pass(1000);
  for (let bite = 0; bite < 3; bite += 1) await carry(CAKE, TO_MOUTH, 2400);
  expect(game.errors).toEqual([]);
});

test('dolls are sorted with two thumbs', async () => {
  const game = openGame(server.address);
  await takePresents(game);
  await game.press('Mini Game');
  const thumbs = { left: { id: 0, x: 100, y: 500 }, right: { id: 1, x: 290, y: 500 } };
  await sortDolls(game, (side) => {
    // The other one stays where it is.
    const { id, ...place } = thumbs[side];
    game.fingers.up(id);
    game.fingers.down(place, id);
  });
  expect(count(game.heard, /categorizeGame\/success/)).toBeGreaterThan(50);
  expect(count(game.heard, /categorizeGame\/fail/)).toBe(0);
  expect(game.errors).toEqual([]);
});

test('fans get the signs that are drawn for them', async () => {
  const game = openGame(server.address);
  await takePresents(game);
  await signForFans(game);
  expect(game.errors).toEqual([]);
});
