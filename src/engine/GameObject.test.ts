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

it('writes how its view lies, and only when something changed', () => {
  const place = vi.spyOn(Views, 'place').mockImplementation(() => {});
  const entity = new GameObject(100, 50, 20, 10);
  entity.render();
  entity.render();
  entity.width = 40;
  entity.render();
  entity.rotation = 30;
  entity.render();
  entity.opacity = 0;
  entity.render();
  entity.render();
  const wide = { left: 80, top: 45, width: 40, height: 10 };
  expect(place.mock.calls.map(([, placement]) => placement)).toEqual([
    { left: 90, top: 45, width: 20, height: 10, rotation: 0, opacity: 1 },
    { ...wide, rotation: 0, opacity: 1 },
    { ...wide, rotation: 30, opacity: 1 },
    { ...wide, rotation: 30, opacity: 0 },
  ]);
});
