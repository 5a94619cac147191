import type { ImageKey } from '../../art/pictures/image-index';
import { images } from '../assets/lists/start';
import type { PictureSource } from '../platform/contract';

/**
 * Every picture that ships with the game, by its key. Those that only one family of screens names come
 * with its code (art/pictureLists.ts), and a picture that was added comes with the next start.
 */
export const ImageAssets = images as Readonly<Record<ImageKey, PictureSource>>;
