import { expect, it, vi } from 'vitest';
import { foodCalled } from '../../../../server/mart/foods';
import type { TailEffect } from '../../../api/MiniMartInfo';
import { SCREEN_HEIGHT as H } from '../../../kit/layout';
import { TailSparkle, Trail } from './Trail';

const [first] = foodCalled('star-feast').mukbangFood.mukbangFoodSteps;
const STARS = first?.tailEffect as TailEffect;
const at = (x: number, effect = STARS) => ({ x: x * H, y: 0, width: 80, height: 80, effect });

it('strews stars along a quick way, and now and then beside a hand that rests', () => {
  const trail = new Trail();
  const toss = vi.spyOn(trail.behind, 'toss').mockReturnValue();
  const strewn = (...steps: Parameters<Trail['update']>[]) => {
    toss.mockClear();
    for (const step of steps) trail.update(...step);
    return toss.mock.calls.length;
  };
  expect(strewn([16, at(0)])).toBe(1);
  expect(strewn([16, at(0.105)])).toBe(10);
  expect(strewn([16, at(0.11)])).toBe(0);
  expect(strewn([250, at(0.11)])).toBe(1);
  // Out of sight, and then somewhere else: nothing lies between.
  expect(strewn([16, null], [16, at(0.9)])).toBe(1);
});

it.each([{ speed: 0 }, { disappearDistance: 0 }])('never keeps a star that has %o', (fault) => {
  const star = new TailSparkle('', { x: 0, y: 0 }, { width: 9, height: 9 }, { ...STARS, ...fault });
  expect(star.isOver).toBe(true);
});
