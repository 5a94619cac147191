import type { Game } from '../game.ts';
import type { Place } from '../handOf.ts';
import { insist } from '../insist.ts';

const ROUND = Array.from({ length: 17 }, (_, i): Place => {
  const angle = (Math.PI * i) / 8;
  return [0.5 + 0.5 * Math.sin(angle), 0.5 - 0.5 * Math.cos(angle)];
});

/** What fans wish for by the names of its pictures, in shares of the box around it. */
const SIGNS: { [name: string]: Place[] } = {
  u: [
    [0, 0],
    [0.05, 0.7],
    [0.5, 1],
    [0.95, 0.7],
    [1, 0],
  ],
  v: [
    [0, 0],
    [0.5, 1],
    [1, 0],
  ],
  caret: [
    [0, 1],
    [0.5, 0],
    [1, 1],
  ],
  circle: ROUND,
  heart: ROUND,
  l: [
    [0, 0],
    [0, 1],
    [1, 1],
  ],
  dash: [
    [0, 0.5],
    [1, 0.5],
  ],
  three: [
    [0, 0],
    [0.8, 0],
    [1, 0.25],
    [0.2, 0.5],
    [1, 0.75],
    [0.8, 1],
    [0, 1],
  ],
};

/** On the board, in the middle of it. The side is a share of the height. */
const BOX = { corner: [0.385, 0.758], side: 0.107 } as const;

const draw = async ({ page, inWindow, pass }: Game, [first = [0, 0], ...others]: Place[]) => {
  const corner = inWindow(BOX.corner);
  const side = inWindow([0, BOX.side]).y - inWindow([0, 0]).y;
  const to = ([x, y]: Place, steps = 1) =>
    page.mouse.move(corner.x + x * side, corner.y + y * side, { steps });
  await to(first);
  await page.mouse.down();
  for (const place of others) await to(place, 5);
  await pass(50);
  await page.mouse.up();
  await pass(300);
};

const ARROW = /(fanSignArrow)/;

/** The sign below the arrow. */
const wished = async ({ look }: Game): Promise<string | undefined> => {
  const [arrow] = await look(ARROW);
  const signs = arrow ? await look(/\/fans\/wish-(\w+)\./) : [];
  return signs.find(({ x }) => Math.abs(x - (arrow?.x ?? 0)) < 5)?.name;
};

/** Signs for seven fans, and takes what a famous one brings. From Home to Home. */
export const signForFans = async (game: Game): Promise<void> => {
  const { page, press, see, until, pass } = game;
  await press('Fan Sign');
  await see('Sign to start the game');
  await insist(game, ARROW, async () => {
    await pass(1500);
    await draw(game, SIGNS.v ?? []);
  });
  // On the roulette's button, and below it to go without an ad.
  const pay = page.getByText('300', { exact: true });
  const { x, y } = game.inWindow([0.5, 0.45]);
  await until('the end of the meeting', async () => {
    if ((await pay.count()) === 2) return true;
    const sign = SIGNS[(await wished(game)) ?? ''];
    if (sign) await draw(game, sign);
    else if (await page.getByText('Touch the box').isVisible()) await page.mouse.click(x, y);
    else if (await page.getByText('Done', { exact: true }).isVisible()) await press('Done');
    return false;
  });
  await press(pay.last());
  await see(page.getByText(/^Received .* Money/));
  await see('Sign to start the game');
  await press(page.getByLabel('Close').last());
  await see('Start LIVE');
};
