import type { Game } from '../game.ts';

/** Opens today's door, and after the 25th the last one. From Home to Home. */
export const openDoor = async ({ page, press, see, pass }: Game): Promise<void> => {
  await press('Advent\nCalendar');
  const today = await page.evaluate(() => String(Math.min(25, new Date().getDate())));
  await press(page.getByLabel(today, { exact: true }));
  await press(page.getByLabel(`December ${today}`));
  await see('Confirm');
  await pass(2000);
  await press('Confirm');
  await press(page.getByLabel('Exit'));
  await see('Start LIVE');
};
