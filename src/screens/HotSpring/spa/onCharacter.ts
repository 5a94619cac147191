import { SCREEN_HEIGHT } from '../../../kit/layout';
import { cfImage } from '../../../kit/utils/cfImage';
import { CHARACTER } from './spaLayout';

const side = CHARACTER.size * SCREEN_HEIGHT;

/** The address under which the table asks for a picture of the streamer: for whoever loads it before. */
export const onCharacter = (picture: string): string =>
  cfImage(picture, { width: side, height: side });
