import { type Game, takesPress } from '../game.ts';
import { handOf, type Place } from '../handOf.ts';
import { insist } from '../insist.ts';

const TITLE = /Merry Christmas/;
const BOX: Place = [0.5, 0.7];
const MOUTH: Place = [0.465, 0.535];
const TABLE: Place[] = [
  [0.25, 0.67],
  [0.5, 0.81],
  [0.75, 0.67],
];

/** At Home, the button that starts a show lies there. */
const SKIP: Place = [0.5, 0.89];

/** Fills the sleigh, wraps a present, and eats it before the camera. From Home to Home. */
export const visitMarket = async (game: Game): Promise<void> => {
  const { page, press, see, until, pass } = game;
  await press('Christmas\nMarket');
  for (const name of ['Gingerbread Man', 'Toffee Apple', 'Gingerbread Man']) {
    await press(page.getByLabel(name));
    await pass(1000);
  }
  await press(page.getByLabel('Next'));
  await see('Choose a gift box!');
  await pass(400);
  await press('Select');
  await see('Choose a card!');
  await pass(400);
  await press('Select');

  const show = page.getByText(TITLE);
  await see(show);
  await pass(1000);
  const drag = handOf(game);
  await insist(game, /christmas\/(box-\w+)/, async () => {
    await drag(BOX);
    // The present shakes and bursts, everybody comes, and the balloons rise.
    await pass(8000);
  });
  let turn = 0;
  await until('an empty table', async () => {
    if (!(await show.isVisible())) return true;
    await drag(TABLE[turn % TABLE.length] ?? BOX, MOUTH, 5000);
    turn += 1;
    return false;
  });
  await press('Skip');
  await see('Start LIVE');
  // Some tap twice. No time passes in the game until Home could take it.
  const { x, y } = game.inWindow(SKIP);
  while (!(await takesPress(page, x, y)));
  await page.mouse.click(x, y);
  await pass(1000);
  await see('Start LIVE');
};
