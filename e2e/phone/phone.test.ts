import { afterAll, beforeAll, expect, test } from 'vitest';
import { takePresents } from '../game.ts';
import { signForFans } from '../plays/fanSign.ts';
import { sortDolls } from '../plays/quickGames.ts';
import { boilSyrup, eatSkewers, startLive, takeResult, threadSkewer } from '../plays/skewer.ts';
import { type Server, serve } from '../serve.ts';
import { openGame } from './game.ts';

let server: Server;
beforeAll(async () => {
  server = await serve({ BUILD: 'phone', SWITCHES: 'allGames,adFree' });
});
afterAll(() => server.remove());

const count = (heard: string[], sound: RegExp) => heard.filter((name) => sound.test(name)).length;

test('a new player eats live, hears every bite, and wakes up on the second day', async () => {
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
