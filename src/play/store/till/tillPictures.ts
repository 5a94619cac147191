import { ImageAssets } from '../../../kit/ImageAssets';
import { cfImage } from '../../../kit/utils/cfImage';

/** With these packages on its belt. */
export const tillPictures = (foods: readonly { packageImage: string }[]) => [
  ImageAssets.topMachine,
  ImageAssets.bottomTable,
  ImageAssets.razer,
  ImageAssets.scannerOff,
  ImageAssets.scannerOn,
  ImageAssets.cardCatBig,
  ImageAssets.cardMachine,
  ImageAssets.cardScreen,
  ImageAssets.cardCatDefault,
  ImageAssets.cardCatHand,
  ImageAssets.cardCatWink,
  // They are no larger than the smallest size that pictures are served in.
  ...foods.map(({ packageImage }) => cfImage(packageImage, { width: 1 })),
];
