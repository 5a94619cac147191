/** One skewer from the first fruit to the last bite, played as a player would. */
import type { Game, Place } from '../game.ts';

export const CHAT_INVITATION = 'Send a chat to the subscriber!';

/** Shares of the stage: where things are in the kitchen, at the stove and in the live show. */
const KITCHEN: Place = [0.5, 0.88];
const STICK = { fruit: [0.19, 0.43], tip: [0.6, 0.28], below: [0.6, 0.4] } satisfies {
  [name: string]: Place;
};
const NEXT: Place = [0.81, 0.9];
const SUGAR: Place = [0.19, 0.21];
const KETTLE: Place = [0.79, 0.21];
const KNOB: Place = [0.48, 0.86];
const EAT: Place = [0.5, 0.86];
const STOP: Place = [0.5, 0.81];
const SKEWERS = [0.15, 0.31, 0.47, 0.63, 0.79];

export const handOf = ({ page, inWindow, pass }: Game) => {
  const to = (place: Place) => {
    const { x, y } = inWindow(place);
    return page.mouse.move(x, y);
  };
  return {
    to,
    hold: async (place: Place, ms: number) => {
      await to(place);
      await page.mouse.down();
      await pass(ms);
      await page.mouse.up();
    },
    drag: async (places: Place[], pause: number) => {
      for (const [i, place] of places.entries()) {
        await to(place);
        if (i === 0) await page.mouse.down();
        await pass(pause);
      }
      await page.mouse.up();
      await pass(pause);
    },
  };
};

/** To the kitchen, through the first minute of the show. What Home has to give is taken before. */
export const startLive = async (game: Game): Promise<void> => {
  const { hold } = handOf(game);
  const start = game.page.getByText('Start LIVE');
  const presents = game.page.getByText(/^(Get|Confirm)$/).first();
  await game.see(start);
  await game.until('the live start', async () => {
    // Not `press` for both: it would wait for a button that has just gone.
    if (await presents.isVisible()) await game.press(presents);
    else await hold(KITCHEN, 50);
    await game.pass(1000);
    return !(await start.isVisible());
  });
  await game.until('the kitchen', async () => {
    await hold(KITCHEN, 50);
    return game.page.getByLabel('Mission').isVisible();
  });
  await game.pass(2000);
};

/** Chance decides where there is one between two steps. */
const closeAd = async ({ page, pass }: Game) => {
  const cross = page.getByLabel('Close');
  if (!(await cross.isVisible())) return;
  await cross.click();
  await pass(100);
};

export const threadSkewer = async (
  game: Game,
  { fruits = 3, stick = STICK } = {},
): Promise<void> => {
  const { drag, hold } = handOf(game);
  for (let i = 0; i < fruits; i += 1) {
    await drag([stick.fruit, stick.tip, stick.tip, stick.below, stick.below], 50);
    await game.pass(1000);
  }
  await hold(NEXT, 50);
};

/** Until a text says that the show has begun. */
export const boilSyrup = async (game: Game, begun = CHAT_INVITATION): Promise<void> => {
  const { drag, hold } = handOf(game);
  await game.until('the stove', async () => {
    await closeAd(game);
    return game.page.getByLabel('Complete').isVisible();
  });
  await game.pass(1000);
  await hold(SUGAR, 6000);
  await hold(KETTLE, 6000);
  await hold(KNOB, 50);
  await game.pass(5000);
  const toAndFro = Array.from({ length: 20 }, (_, i): Place => [i % 2 ? 0.8 : 0.2, 0.65]);
  const stir: Place[] = [[0.5, 0.65], ...toAndFro];
  await game.until('the live show', async () => {
    await drag(stir, 50);
    // Out of reach until the skewer shines.
    await hold(EAT, 50);
    await closeAd(game);
    return game.page.getByText(begun).isVisible();
  });
};

/** Each skewer is pushed slowly through the mouth. A short one is eaten up in one hold. */
export const eatSkewers = async (game: Game, fruits = 3): Promise<void> => {
  const { drag } = handOf(game);
  const pushes = Array.from({ length: 2 * fruits }, (_, i): Place => [0.48, 0.53 - 0.025 * i]);
  for (const x of SKEWERS) await drag([[x, 0.65], ...pushes], 600);
};

/** The roulette is stopped and its ad watched. A new day is celebrated before Home comes back. */
export const takeResult = async (game: Game): Promise<void> => {
  const { hold } = handOf(game);
  await game.until('the reward', async () => {
    await closeAd(game);
    await hold(STOP, 50);
    return game.page.getByText(/^Received/).isVisible();
  });
  await game.until('Home', async () => {
    await hold(STOP, 50);
    return game.page.getByText('Start LIVE').isVisible();
  });
};
