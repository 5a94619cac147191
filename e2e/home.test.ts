import { expect, test } from 'vitest';
import { setUp } from './setUp.ts';

const server = setUp();

test('without a server Home says so and stays usable; with one, a live start leads to the kitchen', async () => {
  const { page, press, see, until, errors } = await server.openHome();
  await server.kill();
  await press('Start LIVE');
  await press('Go home');
  await press('Start LIVE');
  await see('Try again');

  await server.start();
  await press('Try again');
  await press(page.locator('img[src*="makeCandy_en"]'));
  await until('the kitchen', async () => (await page.getByText('Start LIVE').count()) === 0);
  expect(errors).toEqual([]);
});

test('the pet plays when it is tapped, rides on a finger, and is set down again', async () => {
  const { page, pass, until } = await server.openHome();
  const shown = (motion: string) => async () =>
    page.locator(`img[src*="pobbi-${motion}"]`).first().isVisible();
  const [x, y] = [275, 480];

  await page.mouse.click(x, y);
  await until('it plays', async () => !(await shown('idle')()));
  await until('it rests', shown('idle'));

  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x, y - 150, { steps: 5 });
  await until('it is picked up', shown('picked'));
  await page.mouse.up();
  await pass(500);
  expect(await shown('idle')()).toBe(true);
});
