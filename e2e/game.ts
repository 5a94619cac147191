import type { Browser, Locator, Page } from 'playwright-core';
import type { UserInfoAnswer } from '../src/api/records.ts';
import type { Point } from '../src/platform/contract.ts';
import { frameOf, stageFor } from '../src/platform/stageSize.ts';

export const PHONE = { width: 390, height: 844 };
export const WIDE = { width: 1280, height: 800 };

/** In shares of the stage. */
export type Place = readonly [x: number, y: number];

/** Of a picture that can be seen: its middle, and the part of its address that was asked for. */
export type Seen = Point & { name: string };

export interface Game {
  page: Page;
  /** Where a place of the stage is in the window, also after that has got another size. */
  inWindow(place: Place): Point;
  /** Lets time pass inside the game. The clock of the page runs only here. */
  pass(ms: number): Promise<void>;
  /** Lets time pass until the element can be seen. */
  see(what: string | Locator): Promise<Locator>;
  /** Lets time pass until it is there, then presses it. */
  press(what: string | Locator): Promise<void>;
  /** Lets time pass until the condition holds. `what` names it for people. */
  until(what: string, holds: () => Promise<boolean>): Promise<void>;
  /** The pictures that can be seen and whose addresses fit, the lowest first. */
  look(pattern: RegExp): Promise<Seen[]>;
  /** Asks the server as this player, past the game. With a `body` it is a POST. */
  ask<Answer>(path: string, body?: object): Promise<Answer>;
  /** What the player has, as the server counts it. */
  moneyOnServer(): Promise<number>;
  /** What went wrong on the page, as the browser reports it. */
  errors: string[];
}

/** A frame of the game, in ms: what moves by elapsed time must not jump. */
const STEP = 100;
/** Nobody presses what has just come up sooner, in ms: the game would take it for the second half of a double tap. */
const REACTION = 300;
/** A wait counts as endless after so much time both in the game and outside: the machine may be slow. */
const ENDLESS = 120_000;

/** While one screen gives way to another, the browser lets no press through. */
export const takesPress = (page: Page, x: number, y: number): Promise<boolean> =>
  page.evaluate(
    ([x = 0, y = 0]) => document.elementFromPoint(x, y) !== document.documentElement,
    [x, y],
  );

/** How a page is played. `pass` says whose time goes on: the tests', or that of the wall. */
export const playOn = (page: Page, pass: (ms: number) => Promise<void>): Game => {
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.message));
  const begunIn = page.viewportSize() ?? PHONE;
  const stage = stageFor(begunIn);
  const inWindow = ([x, y]: Place) => {
    const { left, top, scale } = frameOf(stage, page.viewportSize() ?? begunIn);
    return { x: left + x * stage.width * scale, y: top + y * stage.height * scale };
  };

  const until = async (what: string, holds: () => Promise<boolean>) => {
    const started = performance.now();
    for (let waited = 0; !(await holds()); waited += STEP) {
      if (waited > ENDLESS && performance.now() - started > ENDLESS) {
        await page.screenshot({ path: 'e2e/stuck.png' });
        throw new Error(`Waited in vain for ${what}. See e2e/stuck.png`);
      }
      await pass(STEP);
    }
  };

  const find = (what: string | Locator) =>
    typeof what === 'string' ? page.getByText(what, { exact: true }).first() : what;

  const see = async (what: string | Locator) => {
    const element = find(what);
    await until(String(what), () => element.isVisible());
    return element;
  };

  const press = async (what: string | Locator) => {
    await see(what);
    await pass(REACTION);
    const element = await see(what);
    // A screen that comes in takes its buttons along.
    await until('the screen to stand still', () =>
      page.evaluate(() => !document.getElementById('root')?.getAnimations().length),
    );
    const box = await element.boundingBox();
    if (!box) throw new Error(`${what} has gone`);
    const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
    // A card that has just opened takes none yet.
    const isOnTop = () =>
      element.evaluate(
        (wanted, [x = 0, y = 0]) => {
          const top = document.elementFromPoint(x, y);
          return top?.closest('[tabindex]') === wanted.closest('[tabindex]');
        },
        [x, y],
      );
    await until(
      `${what} to take a press`,
      async () => (await takesPress(page, x, y)) && (await isOnTop()),
    );
    await page.mouse.click(x, y);
    await pass(STEP);
  };

  const look = (pattern: RegExp) =>
    page.evaluate((pattern) => {
      const seen: Seen[] = [];
      for (const image of document.images) {
        const name = image.src.match(pattern)?.[1];
        if (!name || !image.checkVisibility({ visibilityProperty: true, opacityProperty: true }))
          continue;
        const { x, y, width, height } = image.getBoundingClientRect();
        seen.push({ name, x: x + width / 2, y: y + height / 2 });
      }
      return seen.sort((a, b) => b.y - a.y);
    }, pattern);

  const ask = <Answer>(path: string, body?: object): Promise<Answer> =>
    page.evaluate(
      async ([path, body]) => {
        const answer = await fetch(path, {
          method: body ? 'POST' : 'GET',
          headers: {
            Authorization: `Bearer ${localStorage.getItem('uidToken')}`,
            'Content-Type': 'application/json',
          },
          body: body && JSON.stringify(body),
        });
        return answer.json();
      },
      [path, body] as const,
    );

  const moneyOnServer = async () => {
    const { userInfo } = await ask<UserInfoAnswer>('/user/userInfo');
    return userInfo.userCoin.amount;
  };

  return { page, inWindow, pass, see, press, until, look, ask, moneyOnServer, errors };
};

/**
 * Opens the game in a context of its own: a new phone, without a player. Time stands still but for
 * `pass` and what calls it, so that no test depends on the speed of the machine.
 */
export const openGame = async (
  browser: Browser,
  address: string,
  options: {
    viewport?: typeof PHONE;
    language?: string;
    touch?: boolean;
    /** Goes along with the time in the game. */
    clock?: { now: number };
  } = {},
): Promise<Game> => {
  const { viewport = PHONE, language = 'en-US', touch = true } = options;
  const { clock = { now: Date.now() } } = options;
  const context = await browser.newContext({ viewport, locale: language, hasTouch: touch });
  context.setDefaultTimeout(0);
  const page = await context.newPage();
  await page.clock.install({ time: clock.now });
  // Installed alone, it would go on by itself, on a slow machine for a while.
  clock.now += 10_000;
  await page.clock.pauseAt(clock.now);
  // tsx wraps functions in a helper that the page lacks.
  await page.addInitScript('globalThis.__name = (named) => named');

  const pass = async (ms: number) => {
    for (let left = ms; left > 0; left -= STEP) {
      const step = Math.min(STEP, left);
      await page.clock.runFor(step);
      clock.now += step;
    }
  };

  const game = playOn(page, pass);
  await page.goto(address);
  return game;
};

/** Takes what greets a new player at Home, and lies over its buttons until then. */
export const takePresents = async ({ see, pass, press }: Game) => {
  for (const step of ['Get', 'Confirm', 'Get', 'Confirm']) {
    await see(step);
    // It has to come to rest first.
    await pass(4000);
    await press(step);
  }
  await pass(1500);
};
