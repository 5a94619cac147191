import { ImageAssets } from '../../kit/ImageAssets';
import { type CatchPhotoRoundImages, picturesOf } from './rounds';

/** What stands around the mascot from the first round to the last. */
export const STREET_PICTURES = [
  ImageAssets.catchBackground,
  ImageAssets.catchBackgroundSoft,
  ImageAssets.catchFrame,
  ImageAssets.catchStatusBar,
  ImageAssets.catchBottomBar,
  ImageAssets.catchCameraButton,
  ImageAssets.catchTimer,
  ImageAssets.catchReady,
  ImageAssets.catchGo,
  ImageAssets.catchGood,
  ImageAssets.catchOops,
  ImageAssets.catchSuccess,
  ImageAssets.catchFail,
];

export const mascotPictures = (images: CatchPhotoRoundImages) =>
  [images, images.soft].flatMap((poses) => Object.values(picturesOf(poses)));
