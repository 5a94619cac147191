import type { Browser } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { launchChromium } from './chromium.ts';
import { openGame } from './game.ts';
import { type Server, serve } from './serve.ts';
import { takePresents } from './takePresents.ts';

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

test('the first draw of the day is free, and its ticket is scratched with the mouse', async () => {
  const game = await openGame(browser, server.address);
  const { page, press, see, pass, errors } = game;
  await takePresents(game);
  await press('Shop');
  await press('(5/5)');
  await see('Scratch the ticket!');
  const ticket = await page.locator('iframe').boundingBox();
  if (!ticket) throw new Error('No ticket');
  await pass(1000);
  await page.mouse.move(ticket.x + 40, ticket.y + 60);
  await page.mouse.down();
  await page.mouse.move(ticket.x + 200, ticket.y + 90, { steps: 5 });
  await page.mouse.up();
  await see('Congratulations! 🎉');
  const gems = await see(page.getByText(/^\+ \d+ Gem$/));
  const won = Number((await gems.textContent())?.replace(/\D/g, ''));
  await see('(4/5)');
  await see(page.getByText(String(15 + won), { exact: true }).filter({ visible: true }));
  expect(errors).toEqual([]);
});
