import type { PuzzleFood } from '../../api/GlobalMissionAPI';
import { SCREEN_HEIGHT } from '../../kit/layout';
import type { Size } from '../../platform/contract';
import { ASSET_HOST } from '../../platform/settings';

const own = (name: string, count: number) =>
  Array.from({ length: count }, (_, i) => `${ASSET_HOST}/puzzle/cake/${name}_${i + 1}.png`);

const listIn = (text: string | undefined, otherwise: string[]) => text?.split(',') ?? otherwise;

/** `size` in thousandths of the stage's height. */
const boxOf = (size: number, width: number, height: number): Size => ({
  width: (size / 1000) * SCREEN_HEIGHT,
  height: ((size / 1000) * SCREEN_HEIGHT * height) / width,
});

/** The cake of the server, or the one that is always there. */
export const cakeOf = (food: PuzzleFood = {}) => {
  const { boxSize = 400, boxWidth = 400, boxHeight = 400 } = food;
  const { pickedSize, pickedWidth = 1, pickedHeight = 1 } = food;
  return {
    candles: listIn(food.beforeOpeningImage, own('big_cake', 4)),
    blows: listIn(food.openingImages, own('cake_blow', 3)),
    /** After each slice. */
    cakes: listIn(food.foodBoxImage, [
      `${ASSET_HOST}/puzzle/cake/big_cake_off.png`,
      ...own('big_cake_eaten', 9),
    ]),
    slices: listIn(food.pickedImage, own('slice', 9)),
    cakeSize: boxOf(boxSize, boxWidth, boxHeight),
    sliceSize: pickedSize ? boxOf(pickedSize, pickedWidth, pickedHeight) : boxOf(160, 1, 1),
  };
};
