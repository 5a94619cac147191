import sharp from 'sharp';
import { expect, test } from 'vitest';
import { setUp } from './setUp.ts';

const server = setUp();

test('the first draw of the day is free, the next one follows an ad', async () => {
  const { page, press, see, until, errors } = await server.openHome();
  await press('Shop');
  await press('(5/5)');
  const invitation = await see('Scratch the ticket!');
  await until('the ticket to give way', async () => {
    // The browser leads the mouse into a page only when it has drawn it.
    await press(page.locator('iframe'));
    return !(await invitation.isVisible());
  });
  await see('Congratulations! 🎉');
  const gems = await see(page.getByText(/^\+ \d+ Gem$/));
  const won = Number((await gems.textContent())?.replace(/\D/g, ''));
  await see('(4/5)');
  await see(page.getByRole('button', { name: String(15 + won), exact: true }));

  await press('(4/5)');
  await press(page.getByLabel('Close'));
  await see('Scratch the ticket!');
  expect(errors).toEqual([]);
});

test('a browser that darkens pages spares the game, and lays nothing behind a ticket', async () => {
  const { page, press, see } = await server.openHome();
  await press('Shop');
  await press('(5/5)');
  await see('Scratch the ticket!');
  await page.emulateMedia({ colorScheme: 'dark' });
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setAutoDarkModeOverride', { enabled: true });
  const brightness = async (x: number, y: number) => {
    const picture = await page.screenshot({ clip: { x, y, width: 2, height: 2 } });
    const { channels } = await sharp(picture).stats();
    return Math.min(...channels.map(({ mean }) => mean));
  };
  const ticket = await page.locator('iframe').boundingBox();
  // Its corners are round.
  expect(await brightness(ticket?.x ?? 0, ticket?.y ?? 0)).toBeGreaterThan(150);
});
