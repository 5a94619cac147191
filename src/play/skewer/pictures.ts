import type { KitchenFruit } from '../../api/KitchenInfo';
import { ImageAssets } from '../../kit/ImageAssets';
import { cfImage } from '../../kit/utils/cfImage';
import type { PictureSource } from '../../platform/contract';
import type { SyrupSkin } from './syrup/SyrupSkin';

/** The kitchen in its usual look. */
export const kitchenPictures: readonly PictureSource[] = [
  ImageAssets.kitchenBackground,
  ImageAssets.stick,
  ImageAssets.fruitButtonBackground,
  ImageAssets.kitchenNextButtonInactive,
];

/** As many buttons as can be seen before the list is scrolled. */
const SEEN = 7;

export const fruitPictures = (fruits: readonly KitchenFruit[]) =>
  // A button is narrower than the smallest size that pictures are served in.
  fruits.slice(0, SEEN).map(({ thumbnailImage }) => cfImage(thumbnailImage, { width: 1 }));

export const stovePictures = ({ sugarPack, kettle, knob, ...others }: SyrupSkin) => [
  ...Object.values<PictureSource>(others),
  sugarPack.idle,
  kettle.idle,
  knob.idle ?? knob.ready,
];
