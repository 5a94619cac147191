/**
 * A new player's first ten days, through every game that Home offers: `npm run days`. Each of them is a day
 * of the calendar, too, from the tenth of December on. Pictures of all that was seen lie in `e2e/days/`.
 * With `--from 4 --until 6` only these days are played, and `--quick` leaves out live shows that repeat.
 */
import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { buildServer } from '../server/buildServer.ts';
import type { HomeButtonKey } from '../src/api/HomeButtonInfo.ts';
import type { UserInfoAnswer } from '../src/api/records.ts';
import { coveredButtons, greet } from './atHome.ts';
import { launchChromium } from './chromium.ts';
import { type Game, openGame } from './game.ts';
import { openDoor } from './plays/advent.ts';
import { workAtBakery } from './plays/bakery.ts';
import { playCollab } from './plays/collab.ts';
import { orderAndEat } from './plays/delivery.ts';
import { signForFans } from './plays/fanSign.ts';
import { spendEvening } from './plays/grill.ts';
import { bathe } from './plays/hotSpring.ts';
import { leaveCounter } from './plays/leaveCounter.ts';
import { haveLunch } from './plays/lunch.ts';
import { visitMarket } from './plays/market.ts';
import { visitMart } from './plays/mart.ts';
import { layPuzzle, takePhotos } from './plays/mascot.ts';
import { visitCafe } from './plays/parfait.ts';
import { hitMoles, smashPumpkin, sortDolls, takeAndLeave } from './plays/quickGames.ts';
import { openAwards, takeAward } from './plays/recap.ts';
import { boilSyrup, eatSkewers, startLive, takeResult, threadSkewer } from './plays/skewer.ts';
import { goShopping } from './plays/store.ts';
import { watchAds } from './watchAds.ts';

type Play = (game: Game) => Promise<unknown>;

/** From Home to Home, by the buttons there. */
const PLAYS: { [Key in HomeButtonKey]?: Play } = {
  convenienceGame: goShopping,
  deliveryGame: async (game) => {
    await orderAndEat(game);
    await game.press('Skip');
    await game.see('Start LIVE');
  },
  lunch: async (game) => {
    await haveLunch(game);
    await leaveCounter(game);
  },
  parfait: async (game) => {
    await visitCafe(game);
    await leaveCounter(game);
  },
  camping: async (game) => {
    await spendEvening(game);
    await leaveCounter(game);
  },
  miniMart: async (game) => {
    await visitMart(game);
    await leaveCounter(game);
  },
  christmasMarket2025: visitMarket,
  recap: async (game) => {
    await openAwards(game);
    await takeAward(game);
  },
  fanSignGame: signForFans,
  moleGame: async (game) => {
    await game.press('Mole Game');
    await hitMoles(game);
    await smashPumpkin(game);
    await takeAndLeave(game);
  },
  categorizeGame: async (game) => {
    await game.press('Mini Game');
    await sortDolls(game);
    await takeAndLeave(game);
  },
  tycoonGame: workAtBakery,
  hotSpring: bathe,
  puzzle: layPuzzle,
  catchPobbi: takePhotos,
  adventCalendar2025: openDoor,
};

/** The shop is always there, and the stamp board comes up by itself. */
const NO_GAMES: HomeButtonKey[] = ['decor', 'attendanceEvent'];

const playSkewer: Play = async (game) => {
  await startLive(game);
  await threadSkewer(game);
  await boilSyrup(game);
  await eatSkewers(game);
  await takeResult(game);
};

/** A day takes as many of them as it has steps. */
const SHOWS: [name: string, show: Play][] = [
  ['skewer', playSkewer],
  ['collab', playCollab],
  ['skewer', playSkewer],
];

const { values } = parseArgs({
  options: {
    from: { type: 'string', default: '1' },
    until: { type: 'string', default: '10' },
    quick: { type: 'boolean', default: false },
    pictures: { type: 'string', default: join(import.meta.dirname, 'days') },
  },
});
const [FIRST_DAY, LAST_DAY] = [Number(values.from), Number(values.until)];
const DAY = 86_400_000;
/** Between two pictures of a game, in ms. */
const EVERY = 3000;

const wrong: string[] = [];
const blame = (what: string) => {
  wrong.push(what);
  console.log(`  ✗ ${what}`);
};

const open = async () => {
  const clock = { now: Date.parse(`${new Date().getFullYear()}-12-10T09:00:00`) };
  const dataDir = mkdtempSync(join(tmpdir(), 'players-'));
  const server = await buildServer({
    dataDir,
    game: join(import.meta.dirname, '../dist/web'),
    now: () => clock.now,
  });
  const address = await server.listen({ port: 0, host: '127.0.0.1' });
  const browser = await launchChromium();
  const game = await openGame(browser, address, { clock });
  await watchAds(game.page);
  game.page.on('console', (line) => {
    if (['error', 'warning'].includes(line.type())) blame(`${line.type()}: ${line.text()}`);
  });
  game.page.on('pageerror', ({ message }) => blame(`error: ${message}`));
  game.page.on('response', (answer) => {
    if (answer.status() >= 400) blame(`${answer.status()} ${answer.url()}`);
  });

  /** The next morning the game is opened anew. */
  const sleep = async () => {
    await game.page.goto('about:blank');
    clock.now += DAY - ((clock.now - 9 * 3_600_000) % DAY);
    await game.page.clock.pauseAt(clock.now);
    await game.page.goto(address);
  };
  const close = async () => {
    await browser.close();
    await server.close();
    rmSync(dataDir, { recursive: true });
  };
  return { game, sleep, close };
};

const askHome = ({ ask }: Game) => ask<UserInfoAnswer>('/user/userInfo');

const checkHome = async (game: Game, after: string) => {
  const isShown = (owned: number) =>
    game.page.getByText(owned.toLocaleString('en-US'), { exact: true }).first().isVisible();
  await game
    .until('the money at Home', async () => {
      const { userCoin } = (await askHome(game)).userInfo;
      return (await Promise.all(Object.values(userCoin).map(isShown))).every(Boolean);
    })
    .catch(({ message }) => blame(`${after}: ${message}`));
  for (const covered of await coveredButtons(game)) blame(`${after}: ${covered}`);
};

const { game, sleep, close } = await open();
let pictures = 0;
const picture = (name: string) => {
  pictures += 1;
  const number = String(pictures).padStart(2, '0');
  return game.page.screenshot({ path: join(values.pictures, `${number}-${name}.png`) });
};

const play = async (name: string, how: Play) => {
  const before = await game.moneyOnServer();
  const started = performance.now();
  const camera = setInterval(() => picture(name).catch(() => {}), EVERY);
  await how(game).finally(() => clearInterval(camera));
  await greet(game);
  const seconds = ((performance.now() - started) / 1000).toFixed(0);
  const gain = (await game.moneyOnServer()) - before;
  console.log(`  ${name}: ${gain} money (${seconds} s)`);
  if (gain < 0) blame(`${name}: money was lost`);
  await checkHome(game, name);
};

/** Shows that nobody watches bring the next day. */
const passDay = async (day: number) => {
  const show = { stageId: day, fruitIdList: [1, 2], coinAmount: 200 };
  while ((await askHome(game)).userInfo.userStage.stageId === day) {
    await game.ask('/user/eatingComplete', show);
  }
};

rmSync(values.pictures, { recursive: true, force: true });
mkdirSync(values.pictures, { recursive: true });
const played = new Set<HomeButtonKey>();
try {
  for (let day = 1; day <= LAST_DAY; day++) {
    if (day > 1) await sleep();
    await game.see(`Day ${day}`);
    const games = Object.keys((await askHome(game)).homeButtonInfo ?? {}) as HomeButtonKey[];
    const fresh = games.filter((key) => !played.has(key));
    for (const key of fresh) played.add(key);
    if (day < FIRST_DAY) {
      await passDay(day);
      continue;
    }
    await greet(game);
    console.log(`Day ${day}`);
    await picture(`day-${day}`);
    await checkHome(game, 'the morning');
    for (const key of fresh) {
      const how = PLAYS[key];
      if (how) await play(key, how);
      else if (!NO_GAMES.includes(key)) blame(`nobody knows how to play ${key}`);
    }
    const { maxStep } = (await askHome(game)).userInfo.userStage.stage;
    for (const [i, [name, show]] of SHOWS.slice(0, maxStep).entries()) {
      if (!values.quick || i + 1 === day) await play(name, show);
    }
    if (values.quick) await passDay(day);
  }
} catch (error) {
  await picture('stuck');
  blame(String(error));
}
await close();
console.log(wrong.length === 0 ? 'Nothing went wrong' : `${wrong.length} faults`);
process.exitCode = wrong.length === 0 ? 0 : 1;
