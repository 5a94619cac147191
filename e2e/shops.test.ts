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
