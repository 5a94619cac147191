import type { Game } from '../game.ts';

/** Takes the reward as it is. For a moment, the roulette's own button may be the only one that says so much. */
export const goWithoutAd = async (game: Game, reward: string): Promise<void> => {
  const button = await game.see(game.page.getByText(reward, { exact: true }).last());
  await game.pass(3000);
  await game.press(button);
};
