import { expect, test } from 'vitest';
import { setUp } from './setUp.ts';

const server = setUp();

test('presents and a quest reward are paid once, as the server counts them', async () => {
  const { page, see, press, pass, until, ask, errors } = await server.openHome();
  const money = async () =>
    Number(
      (await (await see(page.getByText(/^\d,\d{3}$/).first())).textContent())?.replace(',', ''),
    );
  expect(await money()).toBe(4500);

  await ask('/user/chatV2?targetIdList[]=2');
  await ask('/user/eatingComplete', { stageId: 1, fruitIdList: [1, 2], coinAmount: 200 });
  await page.reload();
  const bubble = page.locator('[src*="rewardRegularSpeechBubble"]');
  await see(bubble);
  const before = await money();
  await pass(2000);
  await press(bubble);
  await press(page.locator('button:enabled', { hasText: 'Confirm' }));
  await until('the payment', async () => (await money()) === before + 500);

  // Until the server names the next step, the paid one must not be offered again.
  let answer = () => {};
  const slow = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route(/\/quest\/\?/, (route) => slow.then(() => route.continue()));
  await press(page.locator('[src*="questCloseButton"]'));
  await pass(2000);
  expect(await bubble.or(page.locator('[src*="questPopUp"]')).isVisible()).toBe(false);
  answer();
  await see(page.locator('[src*="fruit-banana"]').first());

  await page.reload();
  await see('Start LIVE');
  await pass(2000);
  expect(await money()).toBe(before + 500);
  expect(await bubble.isVisible()).toBe(false);
  expect(errors).toEqual([]);
});
