import { expect, it } from 'vitest';
import { GaugeEntity } from './GaugeEntity';

const levels = [
  { maxGauge: 100, iconImage: 'first' },
  { maxGauge: 30, iconImage: 'second' },
];

const pass = (gauge: GaugeEntity, ms: number) => {
  for (let left = ms; left > 0; left -= 20) gauge.update(20);
};

it('loses what is too much, and lets nobody bite until the next level is there', () => {
  const gauge = new GaugeEntity(levels, 95);
  gauge.increaseGauge(12);
  expect([gauge.value, gauge.isOnChangeEffect, gauge.filled]).toEqual([100, true, []]);
  pass(gauge, 300);
  expect(gauge.isUnlocked).toBe(true);
  gauge.increaseGauge(5);
  pass(gauge, 980);
  expect([gauge.level, gauge.value, gauge.isOnChangeEffect]).toEqual([levels[0], 100, true]);
  pass(gauge, 20);
  expect([gauge.level, gauge.value, gauge.isOnChangeEffect]).toEqual([levels[1], 0, false]);
  expect(gauge.filled).toEqual([levels[0]]);
});

it('is gone when the last level is full, and keeps its points', () => {
  const gauge = new GaugeEntity(levels.slice(1), 29);
  gauge.increaseGauge(1);
  pass(gauge, 1300);
  gauge.increaseGauge(7);
  expect([gauge.level, gauge.value, gauge.filled.length]).toEqual([null, 30, 1]);
});

it('counts nothing once it is hidden', () => {
  const gauge = new GaugeEntity(levels, 3);
  gauge.hide(2000);
  gauge.increaseGauge(50);
  expect(gauge.value).toBe(3);
});
