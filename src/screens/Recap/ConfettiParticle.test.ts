import { expect, it } from 'vitest';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';
import { ConfettiParticle } from './ConfettiParticle';

it('fades on its last way down, and comes again at the top', () => {
  const particle = new ConfettiParticle({
    imgPathList: ['cherry.png'],
    fadeOutPosition: 0.35 * SCREEN_HEIGHT,
    bottomPosition: 0.47 * SCREEN_HEIGHT,
  });
  particle.y = 0.41 * SCREEN_HEIGHT;
  particle.update(0);
  expect(particle.opacity).toBeCloseTo(0.5);
  for (let i = 0; i < 1000 && !particle.isOver; i += 1) particle.update(16);
  expect(particle.opacity).toBe(0);
  particle.comesAgain();
  expect(particle).toMatchObject({ y: 0, opacity: 1, isOver: false });
  expect(particle.x).toBeLessThanOrEqual(SCREEN_WIDTH);
});
