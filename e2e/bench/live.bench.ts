import type { Page } from 'playwright-core';
import { openGame } from '../game.ts';
import { CHAT_INVITATION, eatSkewers, takeResult } from '../plays/skewer.ts';
import { type Measurement, memoryOf } from './measure.ts';

const WARM_UP = 3;
const SHOWS = 10;

/** To a single fruit: all else of a show stays as long as it is. */
const shortenSkewers = (page: Page) =>
  page.route('**/kitchen/info*', async (route) => {
    const answer = await route.fetch();
    const { kitchenInfo } = await answer.json();
    const kitchenFruits = kitchenInfo.kitchenFruits.slice(0, 2);
    await route.fulfill({ json: { kitchenInfo: { ...kitchenInfo, kitchenFruits } } });
  });

const measurement: Measurement = {
  name: 'One live show after the other',
  async run({ browser, address }) {
    // The first shows bring pictures, sounds and compiled script, which stay.
    const game = await openGame(browser, address);
    await game.see('Start LIVE');
    await shortenSkewers(game.page);
    const held: number[] = [];
    for (let show = -WARM_UP; show <= SHOWS; show += 1) {
      await game.press(game.page.getByLabel('All screens'));
      await game.press('GlacetteEating');
      await game.see(CHAT_INVITATION);
      await game.pass(1000);
      await eatSkewers(game, 1);
      await takeResult(game);
      if (show >= 0) held.push(await memoryOf(game.page));
    }
    const [first = 0, last = 0] = [held[0], held.at(-1)];
    return [
      { what: `memory after ${SHOWS} more shows`, value: last / first, unit: 'times', most: 1.1 },
    ];
  },
};

export default measurement;
