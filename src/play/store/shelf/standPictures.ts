import type { ConvenienceStandInfo } from '../../../api/ConvenienceAPI';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import { cfImage } from '../../../kit/utils/cfImage';

/** A stand and the foods on it, under the addresses at which they are drawn. */
export const standPictures = (stand: ConvenienceStandInfo): string[] => {
  const sized = (pictures: string, size: number, width: number, height: number) => {
    const drawn = (SCREEN_HEIGHT * stand.size * size) / 1_000_000;
    return cfImage(pictures.split(',')[0], { width: (drawn * width) / height, height: drawn });
  };
  return [
    sized(stand.imagePath, 1000, stand.width, stand.height),
    ...stand.convenienceRows
      .flatMap(({ conveniencePlacements }) => conveniencePlacements)
      .map(({ convenienceFood: { displayImage, displaySize, displayWidth, displayHeight } }) =>
        sized(displayImage, displaySize, displayWidth, displayHeight),
      ),
  ];
};
