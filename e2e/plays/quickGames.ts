/** The quick games, played with the eyes of a player: whoever can be seen is hit or packed. */
import type { Game } from '../game.ts';

const isOver = ({ page }: Game) => page.getByText(/^(Skip|Smash the Pumpkin)$/).isVisible();

/** Hits every monster, and spares the friend. */
export const hitMoles = async (game: Game): Promise<void> => {
  await game.press(game.page.getByLabel('Start', { exact: true }));
  while (!(await isOver(game))) {
    for (const { x, y } of await game.look(/mole-game\/mole-(.+)-(?:up|coin)\./)) {
      await game.page.touchscreen.tap(x, y);
    }
    await game.pass(300);
  }
};

/** Until it breaks. */
export const smashPumpkin = async (game: Game): Promise<void> => {
  const asked = game.page.getByText('Smash the Pumpkin');
  const { x, y } = game.inWindow([0.5, 0.5]);
  while (await asked.isVisible()) {
    await game.page.touchscreen.tap(x, y);
    await game.pass(100);
  }
};

type Side = 'left' | 'right';

const SIDES: { [name: string]: Side } = {
  bear: 'left',
  bunny: 'left',
  penguin: 'right',
  dino: 'right',
  lucky: 'right',
};
const KEYS = { left: 'ArrowLeft', right: 'ArrowRight' };

/** Sends every doll to its side, with the arrow keys unless there are fingers. */
export const sortDolls = async (
  game: Game,
  pack: (side: Side) => unknown = (side) => game.page.keyboard.press(KEYS[side]),
): Promise<void> => {
  await game.press(game.page.getByLabel('Start', { exact: true }));
  while (!(await isOver(game))) {
    const dolls = await game.look(/doll-sorting\/(\w+)-waiting/);
    const middle = game.inWindow([0.5, 0]).x;
    const [first] = dolls.filter(({ x }) => Math.abs(x - middle) < 40);
    const side = first && SIDES[first.name];
    if (side) await pack(side);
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
