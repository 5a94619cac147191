import type { Locator } from 'playwright-core';
import type { Game } from './game.ts';

/**
 * Does something again and again, until its effect can be seen: an element, or a change among the pictures
 * whose addresses fit. On a busy machine a hand may come before anything can be taken. The deed is told how
 * often it was tried before.
 */
export const insist = async (
  { look, until }: Game,
  effect: Locator | RegExp,
  deed: (turn: number) => Promise<unknown>,
): Promise<void> => {
  const seen = async () =>
    effect instanceof RegExp
      ? (await look(effect))
          .map(({ name }) => name)
          .sort()
          .join()
      : effect.isVisible();
  const before = effect instanceof RegExp ? await seen() : false;
  let turn = 0;
  await until(String(effect), async () => {
    if ((await seen()) !== before) return true;
    await deed(turn);
    turn += 1;
    return false;
  });
};
