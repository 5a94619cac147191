import { ImageAssets } from '../../kit/ImageAssets';
import type { Known } from '../../kit/navigation';
import { ASSET_HOST } from '../../platform/settings';
import { roulettePictures } from '../../play/result/resultPictures';
import { PUZZLE_PARTS } from './mascotParts';

/** The mascot in pieces. */
export const boardPictures = () => [
  ImageAssets.puzzleBg,
  ...PUZZLE_PARTS.map(({ image }) => ImageAssets[image]),
  ImageAssets.convenienceExit,
];

/** Where the photo of the outing lies. */
export const PHOTO_CORNER = `${ASSET_HOST}/content/puzzle/photo-corner.webp`;

export const resultPictures = ({ outing }: Known<'PuzzleResult'>) => [
  PHOTO_CORNER,
  ImageAssets.fanSignPhotoFrame,
  outing,
  ...roulettePictures(),
];
