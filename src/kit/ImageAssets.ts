import type { ImageKey } from '../../art/pictures/image-index';
import { images } from '../assets/images';
import type { PictureSource } from '../platform/contract';

/**
 * Every picture that ships with the game, by its key. A picture that was added since they were last
 * built comes with the next start.
 */
export const ImageAssets = images as Readonly<Record<ImageKey, PictureSource>>;
