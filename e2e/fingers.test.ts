import { expect, test } from 'vitest';
import type { Point } from '../src/platform/contract.ts';
import { CHAT_INVITATION } from './plays/skewer.ts';
import { setUp } from './setUp.ts';

const server = setUp();

test('after a quick throw with a finger, the next press counts', async () => {
  const { page, see, pass } = await server.open({ path: '/?gifticonId=1' });
  await see(CHAT_INVITATION);
  await pass(3500);
  const browser = await page.context().newCDPSession(page);
  /** All at once: on a busy machine, a tap would else become a long press. */
  const finger = (...places: [x: number, y: number][]) => {
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: Point[]) =>
      browser.send('Input.dispatchTouchEvent', { type, touchPoints });
    const moves = places.map(([x, y], i) => touch(i ? 'touchMove' : 'touchStart', [{ x, y }]));
    return Promise.all([...moves, touch('touchEnd', [])]);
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
