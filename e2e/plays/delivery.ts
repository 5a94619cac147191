import type { Game } from '../game.ts';
import { handOf, type Place } from '../handOf.ts';
import { insist } from '../insist.ts';

const PARCEL: Place = [0.5, 0.72];
const TABLE: Place[] = [
  [0.25, 0.62],
  [0.5, 0.77],
  [0.75, 0.62],
];
const MOUTH: Place = [0.457, 0.582];
const TICKET: Place = [0.5, 0.64];

/** Orders three dishes on the phone, and eats them up at the desk. Then the result comes. */
export const orderAndEat = async (game: Game): Promise<void> => {
  const { page, press, see, pass } = game;
  await press('Delivery');
  const add = await see(page.getByLabel('Add', { exact: true }).first());
  // The menu is read first.
  await pass(2000);
  await press(add);
  await press(page.getByLabel('More'));
  await press(page.getByLabel('More'));
  await press('Order');
  await see(page.locator('img[src*="parcel"]'));
  await pass(1500);
  const drag = handOf(game);
  await insist(game, /(parcel)/, async () => {
    await drag(PARCEL);
    await pass(2500);
  });
  const end = page.getByText(/^(Skip|Scratch the ticket!)$/).first();
  await insist(game, end, (turn) => drag(TABLE[turn % TABLE.length] ?? PARCEL, MOUTH, 5000));
};

/** Each third delivery brings one. */
export const scratchTicket = async (game: Game): Promise<void> => {
  await game.see('Scratch the ticket!');
  // It has to fade in first.
  await game.pass(1500);
  await insist(game, game.page.getByText('Skip'), () => handOf(game)(TICKET, MOUTH));
};
