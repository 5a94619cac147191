import type { Page } from 'playwright-core';
import type { MiniMartFood, MiniMartInfo } from '../../src/api/MiniMartInfo.ts';
import { type Game, openGame } from '../game.ts';
import { eatBasket, fillBasket } from '../plays/mart.ts';
import { type Measurement, memoryOf, workOf } from './measure.ts';

const WARM_UP = 2;
const VISITS = 10;
/** Of play, in ms, and how many frames the game's clock makes of that. */
const WATCHED = 1000;
const FRAMES = WATCHED / 16;
const ROUNDS = 7;

const SNACKS = [
  'Cup Noodles',
  'Strawberry Milk',
  'Sprinkle Donut',
  'Cheese Wedges',
  'Potato Crisps',
];

/** One bite for each: all else of a visit stays as long as it is. */
const shortenSnacks = (page: Page) =>
  page.route('**/miniMart/info*', async (route) => {
    const answer = await route.fetch();
    const { miniMartInfo } = (await answer.json()) as { miniMartInfo: MiniMartInfo };
    const shorten = ({ mukbangFood }: MiniMartFood) => {
      const { mukbangFoodSteps: steps } = mukbangFood;
      mukbangFood.mukbangFoodSteps = [...steps.slice(0, 1), ...steps.slice(-1)];
    };
    for (const { miniMartPlacements } of miniMartInfo.miniMartStands) {
      for (const { miniMartContainer } of miniMartPlacements) {
        if (miniMartContainer.miniMartFood) shorten(miniMartContainer.miniMartFood);
      }
    }
    await route.fulfill({ json: { miniMartInfo } });
  });

/** Per frame, in ms. Of several rounds the middle one: those that something disturbed don't count. */
const workPerFrame = async ({ page, pass }: Game) => {
  const rounds: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    rounds.push((await workOf(page, () => pass(WATCHED))) / FRAMES);
  }
  return rounds.sort((a, b) => a - b)[Math.floor(ROUNDS / 2)] ?? 0;
};

const measurement: Measurement = {
  name: 'One visit to the mini mart after the other',
  async run({ browser, address }) {
    const game = await openGame(browser, `${address}/?dev=MiniMartStand`);
    await shortenSnacks(game.page);
    const held: number[] = [];
    const work: number[] = [];
    // The first visits bring pictures, sounds and compiled script, which stay.
    for (let visit = 1 - WARM_UP; visit <= VISITS; visit += 1) {
      await fillBasket(
        game,
        SNACKS.map((name, hollow) => [name, hollow]),
      );
      // Beside stalls of earlier visits that were still at work, this one would be slower.
      if (visit > 0) work.push(await workPerFrame(game));
      await eatBasket(game);
      await game.press('Skip');
      await game.see('0/5');
      if (visit > 0) held.push(await memoryOf(game.page));
    }
    const growth = (figures: number[]) => (figures.at(-1) ?? 0) / (figures[0] || 1);
    return [
      {
        what: 'memory, the tenth against the first',
        value: growth(held),
        unit: 'times',
        most: 1.1,
      },
      { what: 'main thread per frame, the same', value: growth(work), unit: 'times', most: 1.2 },
      { what: 'main thread per frame in the tenth', value: work.at(-1) ?? 0, unit: 'ms' },
    ];
  },
};

export default measurement;
