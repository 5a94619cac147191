import { afterEach, expect, it, vi } from 'vitest';
import { Views } from '../platform/views';
import { GameObject } from './GameObject';

afterEach(() => {
  vi.restoreAllMocks();
});

it('moves along its heading, 90 degrees being down', () => {
  const entity = new GameObject(100, 100, 10, 10);
  entity.speed = 0.5;
  entity.degree = 90;
  entity.update(20);
  expect(entity.x).toBeCloseTo(100);
  expect(entity.y).toBeCloseTo(110);
  expect(entity.vy).toBeCloseTo(10);
});

it('writes its upper left corner, and only when something changed', () => {
  const place = vi.spyOn(Views, 'place').mockImplementation(() => {});
  const entity = new GameObject(100, 50, 20, 10);
  entity.render();
  entity.render();
  entity.width = 40;
  entity.render();
  expect(place.mock.calls.map(([, placement]) => placement)).toEqual([
    { left: 90, top: 45, width: 20, height: 10 },
    { left: 80, top: 45, width: 40, height: 10 },
  ]);
});
