import { expect, it } from 'vitest';
import { fakeStoreFood } from '../../../../test/fakeStoreFood';
import { SCREEN_HEIGHT as H } from '../../../kit/layout';
import { PackageFoodEntity } from './PackageFoodEntity';
import { LASER } from './tillLayout';

/** The finger is below the package. */
const LIFT = 0.07 * H;

it('goes back to its place on top of the others, until the laser has read it', () => {
  const food = new PackageFoodEntity(0, fakeStoreFood());
  const neighbour = new PackageFoodEntity(1, fakeStoreFood());
  const { left, top } = food.place;
  expect(food.pickFood(LASER.x, H)).toBe(true);
  // Inside the area that is lit, but beside its middle.
  expect(food.moveFood(LASER.x + 0.06 * H, LASER.y + LIFT)).toBe(false);
  food.unPickFood();
  expect(food.place).toMatchObject({ left, top });
  expect(food.place.zIndex).toBeGreaterThan(neighbour.place.zIndex ?? 0);

  food.pickFood(LASER.x, H);
  expect(food.moveFood(LASER.x, LASER.y + LIFT)).toBe(true);
  expect(food.moveFood(0, 0)).toBe(false);
  expect(food.unPickFood()).toBe(false);
  expect(food.pickFood(0, 0)).toBe(false);
  expect(food.x).toBeCloseTo(LASER.x);
});
