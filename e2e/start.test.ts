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

test('a browser that forgets what the game has stored still brings its player back', async () => {
  const { page, see } = await server.open();
  await see('Start LIVE');
  const token = await page.evaluate(() => localStorage.getItem('uidToken'));
  await page.evaluate(() => localStorage.clear());
  await page.reload();
  await see('Start LIVE');
  expect(await page.evaluate(() => localStorage.getItem('uidToken'))).toBe(token);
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

test('a log-in page in place of the game’s script leaves a button to try again', async () => {
  const { page, see, press } = await server.open();
  await see('Start LIVE');
  await page.route('**/index-*.js', (route) =>
    route.fulfill({ contentType: 'text/html', body: '<h1>Please log in</h1>' }),
  );
  await page.reload();
  await see('Try again');
  await page.unroute('**/index-*.js');
  await press('Try again');
  await see('Start LIVE');
});

test('two windows that open at once on a new device make one player', async () => {
  const { page, see } = await server.open();
  await see('Start LIVE');
  await page.evaluate(() => localStorage.clear());
  await page.context().clearCookies();
  const other = await page.context().newPage();
  const players = new Set<string>();
  page.context().on('response', async (response) => {
    if (!response.url().endsWith('/user/signUp')) return;
    const { loginToken } = await response.json();
    players.add(loginToken.split('.')[0]);
  });
  await Promise.all([page.goto(server.address), other.goto(server.address)]);
  await see('Start LIVE');
  await see(other.getByText('Start LIVE', { exact: true }));
  expect(players.size).toBe(1);
});

test('a browser that knows nothing newer than Safari 16 reaches Home', async () => {
  const { page, see, errors } = await server.open();
  await page.addInitScript(() => {
    const newer: [object, string[]][] = [
      [Element.prototype, ['checkVisibility']],
      [Document.prototype, ['startViewTransition']],
      [HTMLCanvasElement.prototype, ['transferControlToOffscreen']],
      [HTMLElement.prototype, ['showPopover', 'hidePopover', 'togglePopover']],
      [Promise, ['withResolvers', 'try']],
      [Object, ['groupBy']],
      [Map, ['groupBy']],
      [Array, ['fromAsync']],
      [AbortSignal, ['any']],
      [URL, ['canParse', 'parse']],
      [Set.prototype, ['union', 'intersection', 'difference', 'isSubsetOf', 'isSupersetOf']],
      [String.prototype, ['isWellFormed', 'toWellFormed']],
      [window, ['OffscreenCanvas', 'Iterator', 'navigation', 'requestIdleCallback']],
    ];
    for (const [owner, names] of newer)
      for (const name of names) Reflect.deleteProperty(owner, name);
  });
  await page.reload();
  await see('Start LIVE');
  expect(errors).toEqual([]);
});
