import type { PetMotion } from '../../api/records';
import { cfImage } from '../../kit/utils/cfImage';
import { EatingTable, type TableSettings } from './EatingTable';
import type { EdibleFood } from './EdibleFood';
import { allFaces, facesOf } from './facesOf';
import { sizeOf } from './TableFoodEntity';

/**
 * What a table is going to show of the streamer and the foods, under the addresses at which it asks for it.
 * For the screen before it, so that no bite has to wait.
 */
export const tablePictures = (
  /** Without a face. */
  streamer: string,
  foods: readonly EdibleFood[],
  settings: TableSettings,
  petMotions?: readonly PetMotion[],
): string[] => {
  const events = { onBite() {}, onEaten() {} };
  const table = new EatingTable(foods, settings, events, petMotions);
  const inSize = (pictures: readonly unknown[], size: { width: number; height: number }) =>
    pictures
      .filter((picture) => typeof picture === 'string')
      .map((picture) => cfImage(picture, size));
  return [
    ...inSize([streamer], table.character),
    ...table.foods.flatMap((food) => inSize(food.tableFoodImages, food)),
    ...table.foods.flatMap(({ food, pickedImages }) =>
      inSize(pickedImages, sizeOf(food.pickedSize, food.pickedWidth, food.pickedHeight)),
    ),
    ...table.foods.flatMap(({ food, way }) =>
      inSize(allFaces(facesOf(food, way)), table.character),
    ),
  ];
};
