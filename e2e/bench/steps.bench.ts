/** Whether a game on a train shows holes from one step to the next, for a player who goes on at a normal pace. */
import type { Browser } from 'playwright-core';
import type { Game } from '../game.ts';
import { openDoor } from '../plays/advent.ts';
import { workAtBakery } from '../plays/bakery.ts';
import { playCollab } from '../plays/collab.ts';
import { orderAndEat } from '../plays/delivery.ts';
import { signForFans } from '../plays/fanSign.ts';
import { spendEvening } from '../plays/grill.ts';
import { bathe } from '../plays/hotSpring.ts';
import { haveLunch } from '../plays/lunch.ts';
import { visitMarket } from '../plays/market.ts';
import { visitMart } from '../plays/mart.ts';
import { layPuzzle, takePhotos } from '../plays/mascot.ts';
import { visitCafe } from '../plays/parfait.ts';
import { openAwards, takeAward } from '../plays/recap.ts';
import { boilSyrup, eatSkewers, startLive, takeResult, threadSkewer } from '../plays/skewer.ts';
import { goShopping } from '../plays/store.ts';
import { serve } from '../serve.ts';
import { watchAds } from '../watchAds.ts';
import type { Measurement, Row } from './measure.ts';
import { findMissing, inLanes, openOnTrain, sleep } from './slowLine.ts';

const makeSkewer = async (game: Game) => {
  await startLive(game);
  await threadSkewer(game);
  await boilSyrup(game);
  await eatSkewers(game);
  await takeResult(game);
};

const attendGala = async (game: Game) => {
  // Nobody without a show has an award.
  await game.ask('/delivery/endEat', { foodId1: 1, foodId2: 1, foodId3: 1 });
  await openAwards(game);
  await takeAward(game);
};

const GAMES: [name: string, play: (game: Game) => Promise<unknown>, day?: number][] = [
  ['Skewer', makeSkewer],
  ['Store', goShopping],
  ['Camp', spendEvening],
  ['Café', visitCafe],
  ['Mini mart', visitMart],
  ['Canteen', haveLunch],
  ['Delivery', orderAndEat],
  ['Hot spring', bathe],
  // Guests come from the second day on.
  ['Show for two', playCollab, 2],
  ['Christmas market', visitMarket],
  ['Awards', attendGala],
  ['Fan sign', signForFans],
  ['Bakery', workAtBakery],
  ['Advent calendar', openDoor],
  ['Photo chase', takePhotos],
  ['Puzzle', layPuzzle],
];

interface Hole {
  ms: number;
  missing: string;
}

/** What is missing so soon after Home belongs to the first screen, which `buttons.bench.ts` measures. In ms. */
const ENTRANCE = 2000;

/** The longest time in which something was missing on the screen. */
const findHole = async (game: Game, play: (game: Game) => Promise<unknown>): Promise<Hole> => {
  let isOver = false;
  const entered = Date.now() + ENTRANCE;
  const watch = async () => {
    let longest: Hole = { ms: 0, missing: 'nothing' };
    let began = 0;
    while (!isOver) {
      const [missing] = await findMissing(game.page).catch(() => []);
      const now = Date.now();
      if (!missing) began = 0;
      else {
        began ||= now;
        if (began > entered && now - began > longest.ms) longest = { ms: now - began, missing };
      }
      await sleep(50);
    }
    return longest;
  };
  const watching = watch();
  await play(game).finally(() => {
    isOver = true;
  });
  return watching;
};

const measure = async (
  browser: Browser,
  address: string,
  [name, play, day]: (typeof GAMES)[number],
): Promise<Row> => {
  const game = await openOnTrain(browser, address, { day });
  await watchAds(game.page);
  // Somebody who looks around at Home first.
  await sleep(5000);
  const { ms, missing } = await findHole(game, play);
  await game.page.context().close();
  return { what: `${name}, longest without ${missing}`, value: ms / 1000, unit: 's', most: 0.5 };
};

const measurement: Measurement = {
  name: 'Steps of games on a train',
  async run({ browser }) {
    const { address, remove } = await serve({ SWITCHES: 'allGames' });
    try {
      return await inLanes(GAMES, (game) => measure(browser, address, game));
    } finally {
      await remove();
    }
  },
};

export default measurement;
