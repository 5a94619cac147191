import type { Browser } from 'playwright-core';
import { afterAll, beforeAll } from 'vitest';
import { launchChromium } from './chromium.ts';
import { openGame } from './game.ts';
import { type Server, serve } from './serve.ts';

type PhoneOptions = NonNullable<Parameters<typeof openGame>[2]>;

/** One browser and one server for all tests of a file. */
export const setUp = () => {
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
  return {
    /** The game on a new phone. */
    open: ({ path = '', ...options }: PhoneOptions & { path?: string } = {}) =>
      openGame(browser, server.address + path, options),
    get address() {
      return server.address;
    },
    kill: () => server.kill(),
    start: () => server.start(),
  };
};
