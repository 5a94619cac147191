import { expect, it } from 'vitest';
import { planFlight } from '../../engine/planFlight';
import { SCREEN_WIDTH } from '../../kit/layout';
import { SnowFlake } from './SnowFlake';

it('a flake falls to the bottom again and again, each time somewhere else', () => {
  const flake = new SnowFlake(['a.png'], 300);
  const lanes = [0, 1, 2].map(() => {
    const { steps, height } = planFlight(flake);
    expect(steps.at(-1)?.y).toBeGreaterThanOrEqual(300);
    expect(flake.comesAgain()).toBe(true);
    expect(flake.place.top).toBe(-height);
    return steps[0]?.x ?? SCREEN_WIDTH;
  });
  expect(new Set(lanes).size).toBe(3);
});
