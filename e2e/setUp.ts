import type { Browser } from 'playwright-core';
import { afterAll, beforeAll } from 'vitest';
import { launchChromium } from './chromium.ts';
import { openGame, takePresents } from './game.ts';
import { type Server, serve } from './serve.ts';

type Options = NonNullable<Parameters<typeof openGame>[2]> & {
  /** Behind the server's address, such as "/?gifticonId=1". */
  path?: string;
};

/** One browser and one server for all tests of a file. */
export const setUp = (env?: Record<string, string>) => {
  let browser: Browser;
  let server: Server;
  beforeAll(async () => {
    browser = await launchChromium();
    server = await serve(env);
  });
  afterAll(async () => {
    await browser.close();
    await server.remove();
  });
  /** The game on a new phone. */
  const open = ({ path = '', ...options }: Options = {}) =>
    openGame(browser, server.address + path, options);

  return {
    open,
    /** A new player at Home, who has taken the welcome presents. */
    openHome: async () => {
      const game = await open();
      await takePresents(game);
      return game;
    },
    get address() {
      return server.address;
    },
    kill: () => server.kill(),
    start: () => server.start(),
  };
};
