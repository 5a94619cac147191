import type { ImageKey } from '../../art/pictures/image-index';
import { images } from '../assets/images';
import type { PictureSource } from '../platform/contract';

/** Every picture that ships with the game, by its key. */
export const ImageAssets: Readonly<Record<ImageKey, PictureSource>> = images;
