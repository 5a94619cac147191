import type { DeliveryUiResources } from '../../api/DeliveryAPI';
import { ImageAssets } from '../../kit/ImageAssets';
import { cfImage } from '../../kit/utils/cfImage';
import { PHONE_PAGE_HEIGHT } from '../../play/phone/phoneSizes';

export const MAP = 0.45 * PHONE_PAGE_HEIGHT;

/** The rider's way, from the shop to the door. */
export const ridePictures = ({ deliveryMap }: DeliveryUiResources) => [
  cfImage(deliveryMap, { width: MAP, height: MAP }),
  ImageAssets.bikeAnim,
  ImageAssets.bikeIcon,
  ImageAssets.foodShopIcon,
  ImageAssets.pobbi_icon,
];
