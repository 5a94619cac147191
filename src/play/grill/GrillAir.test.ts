import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GrillAir } from './GrillAir';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

test('magic is seen, however much fat spits beside it', () => {
  const air = new GrillAir(90);
  const seen: unknown[] = [];
  const play = (_: number, look: unknown) => seen.push(look);
  for (const sky of Object.values(air)) sky.setCmp({ play, stop: () => {} });
  const at = { x: 0, y: 0 };
  air.spatter(at, { count: 200, size: 10, intensity: 1, spread: 5, looks: ['/fat.png'] });
  air.bewitch(at, 100, ['/spark.png']);
  expect(seen.filter((look) => look === '/spark.png').length).toBeGreaterThanOrEqual(15);
});
