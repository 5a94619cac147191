import type { EdibleFood } from '../src/play/table/EdibleFood';

const pictures = (name: string, count: number) =>
  Array.from({ length: count }, (_, index) => `${name}-${index}`).join();

/** A food with so many pictures on the table and in the hand, eaten in this way. */
export const fakeEdible = (
  eatingType: number,
  count = 3,
  changes: Partial<EdibleFood> = {},
): EdibleFood => ({
  eatingType,
  pickedImage: pictures('hand', count),
  pickedSize: 130,
  pickedWidth: 1,
  pickedHeight: 1,
  foodBoxImage: pictures('box', count),
  boxSize: 130,
  boxWidth: 1,
  boxHeight: 1,
  pickedFoodBoxImage: 'coaster',
  beforeEatingImage: 'waiting',
  ...changes,
});
