import type { Browser, Page } from 'playwright-core';
import type { CategorizeGameInfo } from '../../src/api/CategorizeGameAPI.ts';
import type { MoleGameInfo } from '../../src/api/MoleGameAPI.ts';
import { PHONE } from '../game.ts';
import { openByHand, picturesOn } from './byHand.ts';
import { type Frames, type Measurement, middle, slowDown, watchFrames } from './measure.ts';

interface QuickGame {
  name: string;
  /** `/?dev=NAME` opens it. */
  screen: string;
  /** The request for its record, which is changed so that the game is at its fastest from the start. */
  record: string;
  hurry(answer: never): void;
  /** Where a finger comes down by turns, in shares of the stage. */
  taps: readonly (readonly [x: number, y: number])[];
  /** A part of the address of the picture that answers a touch. */
  answer: string;
}

const GAMES: QuickGame[] = [
  {
    name: 'Moles',
    screen: 'MoleGame',
    record: '**/moleGame/info*',
    // As often as all three paces together.
    hurry: ({ moleGameInfo }: { moleGameInfo: MoleGameInfo }) => {
      moleGameInfo.difficultyInfo.firstPatternSpeed = 360;
      moleGameInfo.difficultyInfo.zerizProb = 0;
    },
    taps: [0.33, 0.53, 0.73].flatMap((y) => [
      [0.2, y],
      [0.8, y],
      [0.5, y + 0.1],
    ]),
    answer: 'mole-game/hammer',
  },
  {
    name: 'Dolls',
    screen: 'CategorizeGame',
    record: '**/categorizeGame/gameInfo*',
    // Every doll fits, so there is one fever after the other.
    hurry: ({ categorizeGameInfo }: { categorizeGameInfo: CategorizeGameInfo }) => {
      for (const kind of categorizeGameInfo.rightCategorizeGameCharacters) kind.direction = 'left';
    },
    taps: [[0.2, 0.73]],
    answer: 'doll-sorting/button-left-pressed',
  },
];

const ROUNDS = 3;

const openGame = async (browser: Browser, address: string, game: QuickGame) => {
  const page = await browser.newPage({ viewport: PHONE });
  await page.route(game.record, async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    game.hurry(json as never);
    await route.fulfill({ response, json });
  });
  await page.goto(`${address}/?dev=${game.screen}`);
  const start = page.getByLabel('Start', { exact: true });
  await start.waitFor();
  const box = await start.boundingBox();
  // It beats, so it never stands still for a click of its own.
  if (box) await page.mouse.click(box.x + box.width / 2, box.y + box.height / 2);
  await page.waitForTimeout(4000);
  await slowDown(page);
  return page;
};

/** Counts the frames from each touch to the first one that shows its answer. */
const watchAnswers = async (page: Page, picture: string) => {
  await page.evaluate('globalThis.__name = (work) => work');
  await page.evaluate((name) => {
    const answers: number[] = [];
    Object.assign(globalThis, { answers });
    const pictures = [...document.images].filter(({ src }) => src.includes(name));
    const isShown = () =>
      pictures.some((image) =>
        image.checkVisibility({ visibilityProperty: true, opacityProperty: true }),
      );
    let touches = 0;
    const watch = () => {
      touches += 1;
      if (isShown()) return;
      const touch = touches;
      let frames = 0;
      requestAnimationFrame(function look() {
        // Whoever hits nothing gets no answer, and the next one isn't theirs.
        if (touch !== touches) return;
        frames += 1;
        if (isShown()) answers.push(frames);
        else requestAnimationFrame(look);
      });
    };
    window.addEventListener('pointerdown', watch, { capture: true });
  }, picture);
};

const tap = async (page: Page, { taps }: QuickGame, until: Promise<unknown>) => {
  let isOver = false;
  until.finally(() => {
    isOver = true;
  });
  for (let i = 0; !isOver; i += 1) {
    const [x, y] = taps[i % taps.length] ?? [0, 0];
    await page.mouse.move(x * PHONE.width, y * PHONE.height);
    await page.mouse.down();
    await page.waitForTimeout(60);
    await page.mouse.up();
    await page.waitForTimeout(60);
  }
};

const compare = async (browser: Browser, address: string, game: QuickGame) => {
  const page = await openGame(browser, address, game);
  const count = await picturesOn(page);
  const frames: { game: Frames[]; hand: Frames[] } = { game: [], hand: [] };
  // One after the other: the game's time would run out behind another page.
  for (let round = 0; round < ROUNDS; round += 1) {
    const watching = watchFrames(page, 2000);
    await tap(page, game, watching);
    frames.game.push(await watching);
  }
  await watchAnswers(page, game.answer);
  await tap(page, game, page.waitForTimeout(4000));
  const answers = await page.evaluate(
    () => (globalThis as unknown as { answers: number[] }).answers,
  );
  await page.close();

  const byHand = await openByHand(browser, address, count);
  for (let round = 0; round < ROUNDS; round += 1) {
    frames.hand.push(await watchFrames(byHand, 2000));
  }
  await byHand.close();

  const perSecond = middle(frames.game, 'perSecond');
  const slower = middle(frames.hand, 'perSecond') / perSecond;
  return [
    { what: `${game.name}, main thread per frame`, value: middle(frames.game, 'work'), unit: 'ms' },
    { what: `${count} pictures moved by hand`, value: middle(frames.hand, 'work'), unit: 'ms' },
    // Where the machine is busy, both are slow.
    perSecond >= 58
      ? { what: 'frames', value: perSecond, unit: 'a second', least: 58 }
      : { what: 'a frame, against one by hand', value: slower, unit: 'times', most: 1.15 },
    {
      what: `from a touch to its answer, the latest of ${answers.length}`,
      value: Math.max(...answers),
      unit: 'frames',
      most: 2,
    },
  ];
};

const measurement: Measurement = {
  name: 'Quick games at their fastest',
  async run({ browser, address }) {
    const rows = [];
    for (const game of GAMES) rows.push(...(await compare(browser, address, game)));
    return rows;
  },
};

export default measurement;
