import type { Game, Place } from '../game.ts';
import { boilSyrup, eatUp, takeResult, threadSkewer } from './skewer.ts';

const STICK = { fruit: [0.19, 0.39], tip: [0.565, 0.43], below: [0.565, 0.55] } satisfies {
  [name: string]: Place;
};

/** In turn to the guest's mouth and to the player's. */
const HOLDS = Array.from({ length: 6 }, (_, i): Place[] => {
  const mouth = i % 2 ? 0.68 : 0.32;
  const pushes = Array.from({ length: 14 }, (_, k): Place => [mouth, 0.56 - 0.02 * k]);
  return [[0.12 + 0.14 * i, 0.62], ...pushes];
});

/** A guest is found, cooks and eats along. From Home to Home. */
export const playCollab = async (game: Game): Promise<void> => {
  await game.press('Collab');
  await game.see(game.page.getByLabel('Next', { exact: true }));
  await game.pass(1500);
  await threadSkewer(game, STICK);
  await boilSyrup(game, '[Live] Let’s Collab!');
  await game.pass(1500);
  await eatUp(game, HOLDS, 500);
  await takeResult(game);
};
