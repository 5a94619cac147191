import type { Game } from '../game.ts';

/** From a counter that may show what was discovered, or offer something, to Home. */
export const leaveCounter = async ({ page, press, pass, see, until }: Game): Promise<void> => {
  const news = page.getByText(/^(Confirm|Skip)$/).first();
  const isAsked = page.getByText('Yes', { exact: true });
  await until('the question', async () => {
    if (await isAsked.isVisible()) return true;
    await press((await news.isVisible()) ? news : page.getByLabel('Exit').last());
    await pass(1000);
    return false;
  });
  await press('Yes');
  await see('Start LIVE');
};
