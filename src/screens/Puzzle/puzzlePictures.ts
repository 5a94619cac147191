import { ImageAssets } from '../../kit/ImageAssets';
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

export const resultPictures = () => [PHOTO_CORNER, ...roulettePictures()];
