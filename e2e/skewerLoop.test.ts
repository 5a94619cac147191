import { expect, test } from 'vitest';
import type { Game } from './game.ts';
import { setUp } from './setUp.ts';
import { boilSyrup, eatSkewers, startLive, takeResult, threadSkewer } from './skewerLoop.ts';

const server = setUp();

const moneyOnServer = ({ page }: Game) =>
  page.evaluate(async () => {
    const headers = { Authorization: `Bearer ${localStorage.getItem('uidToken')}` };
    const answer = await fetch('/user/userInfo', { headers });
    return (await answer.json()).userInfo.userCoin.amount as number;
  });

test('a new player makes a skewer, eats it live and wakes up on day 2 with the money', async () => {
  const game = await server.open();
  await game.see('Day 1');
  await startLive(game);
  await threadSkewer(game);
  await boilSyrup(game);
  await eatSkewers(game);
  await takeResult(game);
  await game.see('Day 2');
  const money = await moneyOnServer(game);
  expect(money).toBeGreaterThan(3000);
  await game.see(money.toLocaleString('en-US'));
  expect(game.errors).toEqual([]);
});
