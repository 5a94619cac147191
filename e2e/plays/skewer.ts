/** One skewer from the first fruit to the last bite, played as a player would. */
import type { Game, Place } from '../game.ts';
import { pointAt } from '../handOf.ts';
import { insist } from '../insist.ts';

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
const GIFT: Place = [0.5, 0.57];
const STOP: Place = [0.5, 0.81];
const SKEWERS = [0.15, 0.31, 0.47, 0.63, 0.79];

/** The shadow of each fruit that can be eaten. Those on a photo have none. */
const FRUITS = /(soft-shadow)/;

export const handOf = (game: Game) => {
  const { page, pass } = game;
  const to = (place: Place) => pointAt(game, place);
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

/** Three fruits are enough for the button, which then shines, and goes when it is pressed. */
export const threadSkewer = async (game: Game, stick = STICK): Promise<void> => {
  const { drag, hold } = handOf(game);
  // A theme may have its own.
  const button = /(kitchenNextButton\w+|next-\w+)/;
  await insist(game, button, async () => {
    await drag([stick.fruit, stick.tip, stick.tip, stick.below, stick.below], 50);
    await game.pass(1000);
  });
  await insist(game, button, () => hold(NEXT, 50));
};

/** Until a text says that the show has begun. */
export const boilSyrup = async (game: Game, begun = CHAT_INVITATION): Promise<void> => {
  const { drag, hold } = handOf(game);
  await game.until('the stove', async () => {
    await closeAd(game);
    return game.page.getByLabel('Complete').isVisible();
  });
  const toAndFro = Array.from({ length: 20 }, (_, i): Place => [i % 2 ? 0.8 : 0.2, 0.65]);
  const stir: Place[] = [[0.5, 0.65], ...toAndFro];
  const steps: { [help: string]: () => Promise<void> } = {
    sugar: () => hold(SUGAR, 6000),
    water: () => hold(KETTLE, 6000),
    gas: () => hold(KNOB, 50),
    warigari: () => drag(stir, 50),
  };
  await insist(game, game.page.getByText(begun), async () => {
    await closeAd(game);
    const [asked] = await game.look(/(\w+)_help_text/);
    // Out of reach until the skewer shines.
    await (steps[asked?.name ?? ''] ?? (() => hold(EAT, 50)))();
  });
};

/** From a cat, which brings skewers that can't be seen yet. */
export const openGift = async (game: Game): Promise<void> => {
  await game.see(CHAT_INVITATION);
  await insist(game, FRUITS, async () => {
    await game.pass(3500);
    await handOf(game).hold(GIFT, 50);
  });
  await game.pass(2000);
};

/** One hold after the other, until no skewer is left. */
export const eatUp = async (game: Game, holds: Place[][], pause: number): Promise<void> => {
  const { drag } = handOf(game);
  const areLeft = async () => (await game.look(FRUITS)).length > 0;
  await game.until('the skewers', areLeft);
  let turn = 0;
  await game.until('the last bite', async () => {
    if (!(await areLeft())) return true;
    await drag(holds[turn % holds.length] ?? [], pause);
    turn += 1;
    return false;
  });
};

/** Each skewer is pushed slowly through the mouth. A short one is eaten up in one hold. */
export const eatSkewers = (game: Game, fruits = 3): Promise<void> => {
  const pushes = Array.from({ length: 2 * fruits }, (_, i): Place => [0.48, 0.53 - 0.025 * i]);
  const holds = SKEWERS.map((x): Place[] => [[x, 0.65], ...pushes]);
  return eatUp(game, holds, 600);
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
