import type { ConvenienceFood, ConvenienceStandInfo } from '../../../api/ConvenienceAPI';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import { cfImage } from '../../../kit/utils/cfImage';

const sized = (pictures: string, height: number, ratio: number) =>
  cfImage(pictures.split(',')[0], { width: height * ratio, height });

/** Of a food on a stand of this height, under the address at which it is drawn. */
export const foodPicture = (food: ConvenienceFood, unit: number): string =>
  sized(
    food.displayImage,
    (unit * food.displaySize) / 1000,
    food.displayWidth / food.displayHeight,
  );

/** A stand and the foods on it, under the addresses at which they are drawn. */
export const standPictures = (stand: ConvenienceStandInfo): string[] => {
  const unit = (SCREEN_HEIGHT * stand.size) / 1000;
  return [
    sized(stand.imagePath, unit, stand.width / stand.height),
    ...stand.convenienceRows
      .flatMap(({ conveniencePlacements }) => conveniencePlacements)
      .map(({ convenienceFood }) => foodPicture(convenienceFood, unit)),
  ];
};
