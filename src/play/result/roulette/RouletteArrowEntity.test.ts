import { expect, it } from 'vitest';
import { ROULETTE_ZONES } from '../../../api/pay';
import { RouletteArrowEntity } from './RouletteArrowEntity';
import { RouletteBarEntity } from './RouletteBarEntity';
import { StopButtonEntity } from './StopButtonEntity';

const FRAME = 1000 / 60;

const build = () => {
  const bar = new RouletteBarEntity(0.038);
  const button = new StopButtonEntity();
  const rewards = ROULETTE_ZONES.map((multiplier) => multiplier * 200);
  const arrow = new RouletteArrowEntity(bar.width, rewards, bar, button, 0.038);
  arrow.move();
  return { arrow, bar, button };
};

it('crosses all zones in less than two seconds, fastest in the middle, and comes back', () => {
  const { arrow, bar, button } = build();
  const shown: number[] = [];
  let fastest = { speed: 0, at: 0 };
  let time = 0;
  while (arrow.degree === 0 && time < 5000) {
    arrow.update(FRAME);
    time += FRAME;
    if (shown.at(-1) !== button.displayedRewardAmount) shown.push(button.displayedRewardAmount);
    if (arrow.speed > fastest.speed) fastest = { speed: arrow.speed, at: arrow.x / bar.width };
  }
  expect(shown).toEqual([200, 600, 800, 1000, 800, 600, 200]);
  expect(time).toBeGreaterThan(1700);
  expect(time).toBeLessThan(1900);
  expect(fastest.at).toBeCloseTo(0.5, 1);

  while (arrow.degree === 180 && time < 5000) {
    arrow.update(FRAME);
    time += FRAME;
  }
  expect(time).toBeLessThan(3800);
});

it.each([
  [0.1449, 1],
  [0.145, 3],
  [0.275, 4],
  [0.407, 5],
  [0.595, 4],
  [0.728, 3],
  [0.85, 1],
  [0.985, 1],
])('at %f of the bar it is worth %i', (share, worth) => {
  const { arrow, bar, button } = build();
  arrow.x = share * bar.width;
  arrow.update(0);
  expect([arrow.result, button.displayedRewardAmount]).toEqual([worth, worth * 200]);
  arrow.stop();
  arrow.update(1000);
  expect(arrow.result).toBe(worth);
});
