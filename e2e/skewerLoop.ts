/** One skewer from the first fruit to the last bite, played as a player would. */
import type { Game } from './game.ts';

const CHAT_INVITATION = 'Send a chat to the subscriber!';

type Place = [x: number, y: number];

/** Shares of the stage: where things are in the kitchen, at the stove and in the live show. */
const KITCHEN: Place = [0.5, 0.88];
const FRUIT: Place = [0.19, 0.43];
const TIP: Place = [0.6, 0.28];
const ON_STICK: Place = [0.6, 0.4];
const NEXT: Place = [0.81, 0.9];
const SUGAR: Place = [0.19, 0.21];
const KETTLE: Place = [0.79, 0.21];
const KNOB: Place = [0.48, 0.86];
const EAT: Place = [0.5, 0.86];
const SKEWERS = [0.15, 0.31, 0.47, 0.63, 0.79];

const handOf = ({ page, pass }: Game) => {
  const { width, height } = page.viewportSize() ?? { width: 0, height: 0 };
  const to = ([x, y]: Place) => page.mouse.move(x * width, y * height);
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

/** To the kitchen, through the first minute of the show. */
export const startLive = async (game: Game): Promise<void> => {
  const { hold } = handOf(game);
  await game.press('Start LIVE');
  await game.until('the kitchen', async () => {
    await hold(KITCHEN, 50);
    return game.page.getByLabel('Mission').isVisible();
  });
  await game.pass(2000);
};

export const threadSkewer = async (game: Game, fruits = 3): Promise<void> => {
  const { drag, hold } = handOf(game);
  for (let i = 0; i < fruits; i += 1) {
    await drag([FRUIT, TIP, TIP, ON_STICK, ON_STICK], 50);
    await game.pass(1000);
  }
  await hold(NEXT, 50);
};

export const boilSyrup = async (game: Game): Promise<void> => {
  const { drag, hold } = handOf(game);
  await game.see(game.page.getByLabel('Complete'));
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
    return game.page.getByText(CHAT_INVITATION).isVisible();
  });
};

/** Each skewer is pushed slowly through the mouth; what was out of reach is eaten in a second hold. */
export const eatSkewers = async (game: Game): Promise<void> => {
  const { drag } = handOf(game);
  for (const x of SKEWERS) {
    for (let hold = 0; hold < 2; hold += 1) {
      const pushes = Array.from({ length: 8 }, (_, i): Place => [0.48, 0.57 - 0.03 * i]);
      await drag([[x, 0.65], ...pushes], 700);
    }
  }
};

/** Without stopping the roulette. A new day is celebrated before Home comes back. */
export const takeResult = async (game: Game): Promise<void> => {
  await game.press('200');
  await game.press('Tap to continue');
  await game.see('Start LIVE');
};
