import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import type { Point } from '../src/platform/contract.ts';
import { PHONE } from './game.ts';
import { CHAT_INVITATION, openGift, startLive, threadSkewer } from './plays/skewer.ts';
import { setUp } from './setUp.ts';

const server = setUp();

const PLACELESS = { x: 0, y: 0, width: 0, height: 0 };

const fingerOn = async (page: Page) => {
  const browser = await page.context().newCDPSession(page);
  return (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Point[]) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints });
};

test('after a quick throw with a finger, the next press counts', async () => {
  const game = await server.open({ path: '/?gifticonId=1' });
  const { page, pass } = game;
  await openGift(game);
  const touch = await fingerOn(page);
  /** All at once: on a busy machine, a tap would else become a long press. */
  const finger = (...places: [x: number, y: number][]) => {
    const moves = places.map(([x, y], i) => touch(i ? 'touchMove' : 'touchStart', { x, y }));
    return Promise.all([...moves, touch('touchEnd')]);
  };
  const presses = await page.evaluateHandle(() => {
    const heard: string[] = [];
    window.addEventListener('click', ({ type }) => heard.push(type), true);
    return heard;
  });

  for (let throws = 1; throws <= 8; throws += 1) {
    await finger([60, 560], [75, 530], [90, 500], [105, 470], [120, 440]);
    await finger([195, 30]);
    await pass(100);
    expect(await presses.evaluate(({ length }) => length)).toBe(throws);
  }
});

test('a dialog takes no press that began before it stood, and none before it can be read', async () => {
  const { page, see, pass, press } = await server.openHome();
  const touch = await fingerOn(page);
  const beside = { x: 195, y: 100 };
  const question = page.getByRole('alert');
  const tap = () => Promise.all([touch('touchStart', beside), touch('touchEnd')]);

  await touch('touchStart', beside);
  await page.keyboard.press('Escape');
  await see(question);
  await pass(500);
  await touch('touchEnd');
  await pass(100);
  expect(await question.isVisible()).toBe(true);
  await tap();
  await pass(100);
  expect(await question.isVisible()).toBe(false);

  await page.keyboard.press('Escape');
  await see(question);
  await tap();
  await pass(300);
  expect(await question.isVisible()).toBe(true);
  await tap();
  await pass(100);
  expect(await question.isVisible()).toBe(false);
  await press('Start LIVE');
});

test('a slow press at the edge of a button opens a field, and leaves it the focus', async () => {
  const { page, see, pass } = await server.openHome();
  const touch = await fingerOn(page);
  const names = page.getByRole('button', { name: 'Pobbi TV' });
  const { x, y, width, height } = (await (await see(names)).boundingBox()) ?? PLACELESS;
  await touch('touchStart', { x: x + width - 1, y: y + height / 2 });
  await pass(900);
  await touch('touchEnd');
  await pass(500);
  expect(await page.locator('input:focus').count()).toBe(1);
});

test('the press that opens a chat also gives its field the focus', async () => {
  const { page, see, pass } = await server.open({ path: '/?gifticonId=1' });
  const invitation = await see(CHAT_INVITATION);
  await pass(3500);
  const field = page.locator('input:focus');
  await invitation.click();
  expect(await field.count()).toBe(1);
  await pass(500);
  const { height = 0, y = 0 } = (await field.boundingBox()) ?? {};
  expect(y + height).toBeLessThan(PHONE.height);
});

test('a finger that rests on a picture opens no menu, and keeps its hold', async () => {
  const game = await server.open();
  await startLive(game);
  await threadSkewer(game);
  await game.see(game.page.getByLabel('Complete'));
  await game.pass(1000);
  const touch = await fingerOn(game.page);
  const sugar = game.inWindow([0.19, 0.21]);
  await touch('touchStart', sugar);
  await game.pass(500);
  const opensMenu = await game.page.evaluate(({ x, y }) => {
    const press = new MouseEvent('contextmenu', { bubbles: true, cancelable: true });
    return document.elementFromPoint(x, y)?.dispatchEvent(press);
  }, sugar);
  expect(opensMenu).toBe(false);
});
