import type { HotSpringCosmetic, HotSpringInfo } from '../../../api/HotSpringAPI';
import { ImageAssets } from '../../../kit/ImageAssets';
import type { PictureSource } from '../../../platform/contract';
import { listOf } from '../../../play/table/EdibleFood';
import { sizeOf } from '../../../play/table/TableFoodEntity';
import type { SpaBasket } from './SpaBasket';

/** All faces that water and washing may give to the streamer while this basket is there. */
export const guisesFor = (
  { waterFaceImages }: HotSpringInfo,
  basket: SpaBasket | null,
): readonly PictureSource[] => {
  const { cosmetic, effect } = basket?.load.care ?? {};
  const washing = [cosmetic?.beforeApplyImage, effect?.faceImage, cosmetic?.afterApplyImage];
  return [
    // Only on the way up, before the first basket.
    ...(basket ? [] : listOf(waterFaceImages)),
    ImageAssets.hotSpringWaterBasketFace,
    ...washing.filter((face) => !!face).map(String),
  ];
};

/** How a thing to wash with lies in the hand. */
export const heldCard = ({ pickedImage, ...cosmetic }: HotSpringCosmetic) => ({
  picture: pickedImage,
  ...sizeOf(cosmetic.pickedSize, cosmetic.pickedWidth, cosmetic.pickedHeight),
});
