import { ImageAssets } from '../../kit/ImageAssets';
import { kitchenPictures } from '../../play/skewer/skewerPictures';

/** The kitchen, and its buttons once there is a skewer. */
export const openPictures = () => [
  ...kitchenPictures(),
  ImageAssets.defaultThemeBtnActive,
  ImageAssets.kitchenNextButtonActive,
];
