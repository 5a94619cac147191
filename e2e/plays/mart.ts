/** A visit to the mini mart, from the first stall to the photo, played as a player would. */
import type { Game } from '../game.ts';
import { handOf, type Place, placeOf } from '../handOf.ts';
import { insist } from '../insist.ts';

/** Over the basket's hollows, as they are read, with the finger below what it holds. */
const HOLLOWS: Place[] = [
  [0.29, 0.81],
  [0.5, 0.81],
  [0.71, 0.81],
  [0.34, 0.91],
  [0.65, 0.91],
];
const IN_BASKET = /(store\/[\w-]+)/;
const COUNTER: Place[] = [0.72, 0.61, 0.5, 0.39, 0.28].map((x) => [x, 0.735]);
const TILL: Place = [0.5, 0.68];
const CARD: Place = [0.5, 0.83];
const READER: Place = [0.5, 0.66];
const TABLE: Place[] = [
  [0.175, 0.65],
  [0.5, 0.63],
  [0.825, 0.65],
  [0.305, 0.8],
  [0.695, 0.8],
];
const STREAMER: Place = [0.46, 0.56];
const PET: Place = [0.86, 0.59];

/** Snacks by their names, each with the number of the hollow that it is carried to. */
export const fillBasket = async (game: Game, snacks: readonly (readonly [string, number])[]) => {
  const { page, see, pass } = game;
  const drag = handOf(game);
  // The doors open, and the basket comes in.
  await see('0/5');
  await pass(3500);
  for (const [name, hollow] of snacks) {
    const from = await placeOf(game, page.getByLabel(name, { exact: true }));
    await insist(game, IN_BASKET, () => drag(from, HOLLOWS[hollow]));
  }
};

/** Through the till and the show. Streamer and pet eat by turns. */
export const eatBasket = async (game: Game) => {
  const { page, press, see, pass } = game;
  const drag = handOf(game);
  await press(page.getByLabel('Next', { exact: true }));

  /** One after the other, as often as it takes. */
  const dragAll = (from: Place[], to: Place[], ms: number, goal: string) =>
    insist(game, page.getByText(goal, { exact: true }).first(), (turn) => {
      const [start = TILL, end = TILL] = [from[turn % from.length], to[turn % to.length]];
      return drag(start, end, ms);
    });
  await see('Scan the barcode');
  await dragAll(COUNTER, [TILL], 400, 'Insert card');
  await pass(1000);
  await dragAll([CARD], [READER], 100, 'Mini-Mart BEST Combos Reveal LIVE');
  await pass(2500);
  for (const place of TABLE) await drag(place);
  await pass(1000);
  await dragAll(TABLE, [STREAMER, PET], 5000, 'Skip');
};

/** From Home to the next empty basket. */
export const visitMart = async (game: Game) => {
  // The first one is the convenience store.
  await game.press(game.page.getByText('Mini-Mart').last());
  await fillBasket(game, [
    ['Cup Noodles', 0],
    ['Cheese Wedges', 0],
    ['Strawberry Milk', 1],
    ['Sprinkle Donut', 2],
    ['Layered Sandwich', 3],
    ['Potato Crisps', 4],
  ]);
  await eatBasket(game);
  await game.press('Skip');
  await game.see('0/5');
};
