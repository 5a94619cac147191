import { expect, test } from 'vitest';
import { setUp } from './setUp.ts';

const server = setUp();

test('a new player reaches Home, and is known there the next time', async () => {
  const { page, see, errors } = await server.open();
  await see('Start LIVE');
  const token = await page.evaluate(() => localStorage.getItem('uidToken'));
  await server.kill();
  await server.start();
  await page.reload();
  await see('Start LIVE');
  expect(await page.evaluate(() => localStorage.getItem('uidToken'))).toBe(token);
  expect(errors).toEqual([]);
});

test('without a server the game says so, and goes on when it is back', async () => {
  const { page, see, press } = await server.open();
  await see('Start LIVE');
  await page.route('**/user/**', (route) => route.abort());
  await page.reload();
  await see('Reconnect');
  await page.unroute('**/user/**');
  await press('Reconnect');
  await see('Start LIVE');
});
