import { afterEach, expect, it, vi } from 'vitest';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import { DropEffectItemEntity } from './DropEffectItemEntity';
import type { EffectItemEntity } from './EffectItemEntity';
import { RisingEffectItemEntity } from './RisingEffectItemEntity';

afterEach(() => {
  vi.restoreAllMocks();
});

const drop = () => new DropEffectItemEntity(100, -20, 30, 40, 'a.png', false);
const rise = (side: 'left' | 'right') =>
  new RisingEffectItemEntity(side === 'left' ? -15 : SCREEN_WIDTH + 15, 500, 30, 40, '', side, 1);

const pass = (item: EffectItemEntity, ms: number) => {
  for (let left = ms; left > 0; left -= 16) item.update(16);
};

it('waits its time before it moves', () => {
  vi.spyOn(Math, 'random').mockReturnValue(0.5);
  const item = drop();
  pass(item, 992);
  expect([item.status, item.y]).toEqual(['ready', -20]);
  pass(item, 32);
  expect(item.status).toBe('go');
  expect(item.y).toBeGreaterThan(-20);
});

it('comes again from the top until its end is near', () => {
  const item = drop();
  pass(item, 2016);
  item.y = SCREEN_HEIGHT + 21;
  expect([item.isOver, item.comesAgain(), item.y]).toEqual([true, true, -20]);

  pass(item, 5000);
  expect([item.isOver, item.comesAgain(), item.status]).toEqual([true, false, 'end']);
});

it.each(['left', 'right'] as const)('weaves upwards from the %s', (side) => {
  vi.spyOn(Math, 'random').mockReturnValue(0.5);
  const item = rise(side);
  const start = item.initialPosition.degree;
  pass(item, 2016);
  let steepest = start;
  for (let i = 0; i < 50; i++) {
    Object.assign(item, { x: SCREEN_WIDTH / 2, y: 300 });
    item.update(16);
    steepest = side === 'left' ? Math.min(steepest, item.degree) : Math.max(steepest, item.degree);
  }
  const limit = side === 'left' ? item.leftDegreeThreshold : item.rightDegreeThreshold;
  // One frame may go past it.
  expect(Math.abs(steepest - limit)).toBeLessThan(3.3);

  item.y = -21;
  expect([item.isOver, item.comesAgain()]).toEqual([true, true]);
  expect(item).toMatchObject(item.initialPosition);
});
