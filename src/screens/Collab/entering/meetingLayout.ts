import { SCREEN_HEIGHT } from '../../../kit/layout';

/** The square in which a streamer stands, and its upper edge. */
export const CHARACTER_SIZE = 0.32 * SCREEN_HEIGHT;
export const CHARACTER_TOP = 0.33 * SCREEN_HEIGHT;

/** A card of the search, whose streamer stands in the same place. */
export const CHARACTER_BG_HEIGHT = 1.5 * CHARACTER_SIZE;
export const CHARACTER_BG_WIDTH = (CHARACTER_BG_HEIGHT * 301) / 432;

/** How far each streamer stands beside the middle once there are two. */
export const APART = 0.09 * SCREEN_HEIGHT;

export const DESK_HEIGHT = 0.42 * SCREEN_HEIGHT;
