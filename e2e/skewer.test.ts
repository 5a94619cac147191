import { expect, test } from 'vitest';
import { boilSyrup, eatSkewers, startLive, takeResult, threadSkewer } from './plays/skewer.ts';
import { setUp } from './setUp.ts';

const server = setUp();

test('a new player makes a skewer, eats it live and wakes up on day 2 with the money', async () => {
  const game = await server.open();
  await game.see('Day 1');
  await startLive(game);
  await threadSkewer(game);
  await boilSyrup(game);
  await eatSkewers(game);
  await takeResult(game);
  await game.see('Day 2');
  const money = await game.moneyOnServer();
  expect(money).toBeGreaterThan(3000);
  await game.see(money.toLocaleString('en-US'));
  expect(game.errors).toEqual([]);
});

test('a phone that lay on its side at the start is turned and turned again during the show', async () => {
  const game = await server.open({ viewport: { width: 640, height: 360 } });
  const turn = (width: number, height: number) => game.page.setViewportSize({ width, height });
  await startLive(game);
  await turn(360, 640);
  await threadSkewer(game);
  await turn(640, 300);
  await boilSyrup(game);
  await turn(360, 800);
  await eatSkewers(game);
  await takeResult(game);
  await game.see('Day 2');
  expect(game.errors).toEqual([]);
});
