import type { Locator } from 'playwright-core';
import { expect, test } from 'vitest';
import type { UserInfo } from '../src/api/records.ts';
import { breakLine } from './badLine.ts';
import type { Game } from './game.ts';
import { setUp } from './setUp.ts';

const server = setUp();

/** Longer than a hanging request, and than the pauses between two tries. */
const QUIET = 20_000;
/** What a bad line may bring up. Anything else would tell of a failure, and stay in the way. */
const OFFERS = /^(Try again|Reconnect)$/;
const PRESENTS = /^(Get|Confirm|Try again|Reconnect)$/;

/** Somebody who waits for what they want, and takes what is offered meanwhile. */
const playerOf = ({ page, pass, press, until }: Game) => {
  // The page around the game offers another try, too, when time leaps while it still loads.
  const stage = page.locator('#root');
  const named = (name: string | RegExp) => stage.getByText(name, { exact: true }).last();

  const reach = (goal: Locator, offers = OFFERS) =>
    until(String(goal), async () => {
      const offer = named(offers);
      const isOffered = await offer.isVisible();
      if (!isOffered && (await goal.isVisible())) return true;
      if (isOffered) await offer.click({ timeout: 200 }).catch(() => {});
      // Nothing has to be seen of it, so time may leap.
      await page.clock.fastForward(500);
      await pass(100);
      return false;
    });

  return {
    takePresents: () => reach(page.getByText('15', { exact: true }).first(), PRESENTS),
    openShop: () => press('Shop'),
    buyMoney: async () => {
      await reach(named('5,000'));
      await press(named('5,000'));
      await press(page.getByLabel('Buy'));
      await reach(named('Confirm'));
      await press('Confirm');
    },
    draw: async (left: number) => {
      const button = named(`(${left}/5)`);
      await reach(button);
      // After the last draw it rests for a moment.
      await pass(1500);
      await press(button);
      if (left < 5) {
        await pass(4000);
        await press(page.getByLabel('Close'));
      }
      await reach(named('Scratch the ticket!'));
      await pass(1500);
      await page.keyboard.press('Escape');
    },
    goHome: async () => {
      await reach(named('5,000'));
      await page.keyboard.press('Escape');
      await reach(named('Start LIVE'));
    },
  };
};

test.concurrent.each(['kiwi', 'lime', 'plum'])(
  'on a bad line (%s) nothing is lost, and nobody is stuck',
  async (seed) => {
    const game = await server.open();
    const { page, pass, see } = game;
    const player = playerOf(game);
    const mend = await breakLine(page, seed);
    await player.takePresents();
    await player.openShop();
    await player.buyMoney();
    await player.draw(5);
    await player.draw(4);
    await player.goHome();

    await mend();
    await page.clock.fastForward(QUIET);
    await pass(2000);
    const { userInfo } = await game.ask<{ userInfo: UserInfo }>('/user/userInfo');
    const { amount, gemAmount } = userInfo.userCoin;
    expect(amount).toBe(9500);
    for (const owned of [amount, gemAmount]) {
      await see(page.getByText(owned.toLocaleString('en-US'), { exact: true }).first());
    }
    expect(game.errors).toEqual([]);
  },
);
