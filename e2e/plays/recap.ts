import type { Game } from '../game.ts';

const picture = ({ page }: Game, name: string) => page.locator(`img[src*="${name}"]`);

/** From Home through the gala to the card of the year. */
export const openAwards = async (game: Game): Promise<void> => {
  await game.press(game.page.getByText(/^\d{4} Awards$/));
  await game.press(picture(game, 'recapStartButton'));
  await game.see(picture(game, 'recapTrophy1st'));
  await game.see('Done');
  // It has to fade in first.
  await game.pass(4000);
};

/** With the outfit, to Home. */
export const takeAward = async ({ press, see, pass }: Game): Promise<void> => {
  await press('Done');
  await see('Confirm');
  // It takes no press before it can be seen well.
  await pass(2500);
  await press('Confirm');
  await see('Start LIVE');
};
