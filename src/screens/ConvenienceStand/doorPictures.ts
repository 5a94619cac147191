import { ImageAssets } from '../../kit/ImageAssets';

/** The store from outside. */
export const doorPictures = () => [
  ImageAssets.convenienceDoorsLeft,
  ImageAssets.convenienceDoorsRight,
  ImageAssets.convenienceExit,
];
