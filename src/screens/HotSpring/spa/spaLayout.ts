import { SCREEN_HEIGHT } from '../../../kit/layout';
import type { CharacterPlace } from '../../../play/table/CharacterEntity';

export const BASKET_HEIGHT = 0.2 * SCREEN_HEIGHT;
export const BASKET_WIDTH = 1.3425 * BASKET_HEIGHT;

/** The streamer, up to the chin in the water. */
export const CHARACTER: CharacterPlace = { y: 0.55, size: 0.32 };
/** What lies below this part of the streamer's picture is under water. */
export const WATER_LINE = 0.7;
