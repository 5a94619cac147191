import type { Browser } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { launchChromium } from './chromium.ts';
import { openGame, takePresents } from './game.ts';
import { type Server, serve } from './serve.ts';

let browser: Browser;
let server: Server;

beforeAll(async () => {
  browser = await launchChromium();
  server = await serve();
});

afterAll(async () => {
  await browser.close();
  await server.remove();
});

test('the first draw of the day is free, and its ticket gives way to the mouse', async () => {
  const game = await openGame(browser, server.address);
  await takePresents(game);
  const { page, press, see, errors } = game;
  await press('Shop');
  await press('(5/5)');
  await see('Scratch the ticket!');
  await press(page.locator('iframe'));
  await see('Congratulations! 🎉');
  const gems = await see(page.getByText(/^\+ \d+ Gem$/));
  const won = Number((await gems.textContent())?.replace(/\D/g, ''));
  await see('(4/5)');
  await see(page.getByRole('button', { name: String(15 + won), exact: true }));
  expect(errors).toEqual([]);
});
