/** The quick games, played with the eyes of a player: whoever can be seen is hit or packed. */
import type { Game } from '../game.ts';

type Seen = { name: string; x: number; y: number };

/** The pictures that can be seen and whose addresses fit, the lowest first. */
export const look = ({ page }: Game, pattern: RegExp): Promise<Seen[]> =>
  page.evaluate((pattern) => {
    const seen: Seen[] = [];
    for (const image of document.images) {
      const name = image.src.match(pattern)?.[1];
      if (!name || !image.checkVisibility({ visibilityProperty: true, opacityProperty: true }))
        continue;
      const { x, y, width, height } = image.getBoundingClientRect();
      seen.push({ name, x: x + width / 2, y: y + height / 2 });
    }
    return seen.sort((a, b) => b.y - a.y);
  }, pattern);

const isOver = ({ page }: Game) => page.getByText(/^(Skip|Smash the Pumpkin)$/).isVisible();

/** Hits every monster, and spares the friend. */
export const hitMoles = async (game: Game): Promise<void> => {
  await game.press(game.page.getByLabel('Start', { exact: true }));
  while (!(await isOver(game))) {
    for (const { x, y } of await look(game, /mole-game\/mole-(.+)-(?:up|coin)\./)) {
      await game.page.touchscreen.tap(x, y);
    }
    await game.pass(300);
  }
};

/** Until it breaks. */
export const smashPumpkin = async (game: Game): Promise<void> => {
  const asked = game.page.getByText('Smash the Pumpkin');
  while (await asked.isVisible()) {
    await game.page.touchscreen.tap(195, 420);
    await game.pass(100);
  }
};

const SIDES: { [name: string]: 'ArrowLeft' | 'ArrowRight' } = {
  bear: 'ArrowLeft',
  bunny: 'ArrowLeft',
  penguin: 'ArrowRight',
  dino: 'ArrowRight',
  lucky: 'ArrowRight',
};

/** Sends every doll to its side with the arrow keys. */
export const sortDolls = async (game: Game): Promise<void> => {
  await game.press(game.page.getByLabel('Start', { exact: true }));
  while (!(await isOver(game))) {
    const dolls = await look(game, /doll-sorting\/(\w+)-waiting/);
    const [first] = dolls.filter(({ x }) => Math.abs(x - 195) < 40);
    const key = first && SIDES[first.name];
    if (key) await game.page.keyboard.press(key);
    await game.pass(300);
  }
};

/** Takes the smallest reward, and leaves the next game's lobby. Returns how much it was. */
export const takeAndLeave = async (game: Game): Promise<number> => {
  await game.press('Skip');
  const won = await game.see(game.page.getByText(/^Received .* Money/));
  const amount = Number((await won.textContent())?.match(/\d+/)?.[0]);
  await game.see(game.page.getByLabel('Start', { exact: true }));
  await game.press(game.page.getByLabel('Close'));
  await game.see('Start LIVE');
  return amount;
};
