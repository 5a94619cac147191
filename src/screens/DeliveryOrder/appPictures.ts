import { ImageAssets } from '../../kit/ImageAssets';

/** What the app draws around its dishes, and once one of them is in the cart. */
export const APP_PICTURES = [
  ImageAssets.ispLogo,
  ImageAssets.networkIcon,
  ImageAssets.wifiIcon,
  ImageAssets.batteryIcon,
  ImageAssets.foodSlot,
  ImageAssets.phoneBtnSm,
  ImageAssets.cartIcon,
  ImageAssets.cartIconPink,
  ImageAssets.phoneBtnLg,
  ImageAssets.plusIcon,
  ImageAssets.minusIcon,
  ImageAssets.trashIcon,
];
