import { ImageAssets } from '../../kit/ImageAssets';
import { type CatchPhotoRoundImages, picturesOf } from './rounds';

export const invitationPictures = () => [
  ImageAssets.catchBackground,
  ImageAssets.catchBubble,
  ImageAssets.catchButton,
  ImageAssets.catchExit,
];

/** What stands around the mascot when he comes. */
export const STREET_PICTURES = [
  ImageAssets.catchBackground,
  ImageAssets.catchBackgroundSoft,
  ImageAssets.catchFrame,
  ImageAssets.catchStatusBar,
  ImageAssets.catchBottomBar,
  ImageAssets.catchPhotoSlot,
  ImageAssets.catchCameraButton,
  ImageAssets.catchTimer,
  ImageAssets.catchReady,
];

/** What the first photo shows. */
export const VERDICT_PICTURES = [
  ImageAssets.catchGo,
  ImageAssets.catchGood,
  ImageAssets.catchOops,
  ImageAssets.catchSuccess,
  ImageAssets.catchFail,
  ImageAssets.catchResult8cutBg,
];

/** On the run first. */
export const mascotPictures = ({ soft, ...sharp }: CatchPhotoRoundImages) => {
  const poses = [picturesOf(sharp), picturesOf(soft)];
  return (['normal', 'success', 'fail'] as const).flatMap((pose) => poses.map((one) => one[pose]));
};

export const albumPictures = () => [
  ImageAssets.catchResultBackground,
  ImageAssets.catchDecorSticker,
  ImageAssets.catchPerfectBadge,
];
