import type { HotSpringInfo } from '../../../api/HotSpringAPI';
import type { PetMotion } from '../../../api/records';
import { cfImage } from '../../../kit/utils/cfImage';
import { sizeOf } from '../../../play/table/TableFoodEntity';
import { tablePictures } from '../../../play/table/tablePictures';
import { heldCard } from './guisesFor';
import type { Load } from './readBaskets';
import { TABLE } from './Spa';

/** Of the baskets and what they bring, the first one first. */
export const loadPictures = (
  loads: readonly Load[],
  { characterImage, basicBasketImage, petBasketImage, adBasketImage }: HotSpringInfo,
  petMotions?: readonly PetMotion[],
): string[] => [
  basicBasketImage,
  ...loads.flatMap(({ foods, care }) => {
    if (foods) return tablePictures(characterImage, foods, TABLE, petMotions);
    const { displayImage, displaySize, displayWidth, displayHeight } = care.cosmetic;
    const { picture, ...size } = heldCard(care.cosmetic);
    return [
      cfImage(displayImage, sizeOf(displaySize, displayWidth, displayHeight)),
      cfImage(picture, size),
    ];
  }),
  petBasketImage,
  adBasketImage,
];
