import { expect, test } from 'vitest';
import type { StampEventInfo } from '../src/api/StampEventAPI.ts';
import { orderAndEat, scratchTicket } from './plays/delivery.ts';
import { setUp } from './setUp.ts';

const server = setUp({ SWITCHES: 'allGames' });

test('a player orders on the phone, eats at the desk, scratches a ticket and comes Home', async () => {
  const game = await server.openHome();
  const { page, press, see, until, ask } = game;
  const stamps = async () => {
    const { stampEventInfo } = await ask<{ stampEventInfo: StampEventInfo }>(
      '/stampEvent/stampEventInfoV2',
    );
    return stampEventInfo.recentUserStampPlay?.playCount;
  };
  for (const _ of [1, 2]) {
    await ask('/delivery/endEat', { foodId1: 1, foodId2: 1, foodId3: 1 });
    await ask('/stampEvent/updateUserStampPlayV2', { stampEventId: 1 });
  }
  const before = await game.moneyOnServer();

  await orderAndEat(game);
  await scratchTicket(game);
  await press('Skip');
  await see('Start LIVE');
  expect(await stamps()).toBe(0);
  // Three wraps, and a prize that is money or gems.
  expect(await game.moneyOnServer()).toBeGreaterThanOrEqual(before + 120);
  await until('the server’s money at Home', async () => {
    const money = (await game.moneyOnServer()).toLocaleString('en');
    return page.getByText(money, { exact: true }).first().isVisible();
  });
  expect(game.errors).toEqual([]);
});
