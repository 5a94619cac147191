import { expect, test } from 'vitest';
import type { StampEventInfo } from '../src/api/StampEventAPI.ts';
import { handOf, type Place } from './handOf.ts';
import { setUp } from './setUp.ts';

const server = setUp({ SWITCHES: 'allGames' });

const PARCEL: Place = [0.5, 0.72];
const TABLE: Place[] = [
  [0.25, 0.62],
  [0.5, 0.77],
  [0.75, 0.62],
];
const MOUTH: Place = [0.457, 0.582];
const TICKET: Place = [0.5, 0.64];

test('a player orders on the phone, eats at the desk, scratches a ticket and comes Home', async () => {
  const game = await server.openHome();
  const { page, press, see, until, pass, ask } = game;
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

  await press('Delivery');
  await press(page.getByLabel('Add', { exact: true }).first());
  await press(page.getByLabel('More'));
  await press(page.getByLabel('More'));
  await press('Order');
  await see(page.locator('img[src*="parcel"]'));
  await pass(1500);
  const drag = handOf(game);
  await drag(PARCEL);
  await pass(2500);
  for (const place of TABLE) await drag(place, MOUTH, 5000);

  await see('Scratch the ticket!');
  // It has to fade in first.
  await pass(1500);
  await drag(TICKET, MOUTH);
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
