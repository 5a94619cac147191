import type { Page } from 'playwright-core';

/** What the game asks of its server; pictures and sounds come as ever. */
const REQUESTS =
  /^https?:\/\/[^/]+\/(user|quest|shop|home|stampEvent|attendance|promoCode|kitchen)\//;

/** The same for the same text, and evenly spread. */
const dice = (text: string, sides: number) => {
  let sum = 2166136261;
  for (const letter of text) sum = Math.imul(sum ^ letter.charCodeAt(0), 16777619);
  sum = Math.imul(sum ^ (sum >>> 15), 2246822507);
  return ((sum ^ (sum >>> 13)) >>> 0) % sides;
};

/**
 * One of three requests fails, hangs or is answered in vain. `seed` and the address decide which, so that
 * a visit goes the same way each time. The returned function mends the line.
 */
export const breakLine = async (page: Page, seed: string) => {
  const asked = new Map<string, number>();
  await page.route(REQUESTS, async (route) => {
    const { pathname } = new URL(route.request().url());
    const time = (asked.get(pathname) ?? 0) + 1;
    asked.set(pathname, time);
    const luck = dice(`${seed} ${pathname} ${time}`, 9);
    if (luck === 0) return route.abort();
    // The game has to give it up by itself.
    if (luck === 1) return;
    if (luck > 2) return route.continue();
    await route.fetch();
    return route.abort();
  });
  return () => page.unrouteAll({ behavior: 'ignoreErrors' });
};

/**
 * These files stay away as in a tunnel, and so does the game's page for whoever asks: were that there, they would
 * pass for refused by an ad blocker.
 */
export const loseFiles = (page: Page, files: RegExp) =>
  page.route(
    ({ href, pathname }) => pathname === '/' || files.test(href),
    (route) => (route.request().isNavigationRequest() ? route.continue() : route.abort()),
  );
