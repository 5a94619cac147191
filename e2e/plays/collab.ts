import type { Game, Place } from '../game.ts';
import { boilSyrup, handOf, takeResult, threadSkewer } from './skewer.ts';

const STICK = { fruit: [0.19, 0.39], tip: [0.565, 0.43], below: [0.565, 0.55] } satisfies {
  [name: string]: Place;
};

/** In turn to the guest's mouth and to the player's. */
const feedBoth = async (game: Game) => {
  const { drag } = handOf(game);
  for (let i = 0; i < 6; i += 1) {
    const mouth = i % 2 ? 0.68 : 0.32;
    const pushes = Array.from({ length: 14 }, (_, k): Place => [mouth, 0.56 - 0.02 * k]);
    await drag([[0.12 + 0.14 * i, 0.62], ...pushes], 500);
  }
};

/** A guest is found, cooks and eats along. From Home to Home. */
export const playCollab = async (game: Game): Promise<void> => {
  await game.press('Collab');
  await game.see(game.page.getByLabel('Next', { exact: true }));
  await game.pass(1500);
  await threadSkewer(game, { stick: STICK });
  await boilSyrup(game, '[Live] Let’s Collab!');
  await game.pass(1500);
  await feedBoth(game);
  await takeResult(game);
};
