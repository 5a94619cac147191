import { SCREEN_HEIGHT } from '../../kit/layout';

/** The feast's table, in the lower half of the screen. */
export const DESK_HEIGHT = 0.5 * SCREEN_HEIGHT;
export const DESK_WIDTH = (DESK_HEIGHT * 1205) / 613;
export const DESK_TOP = SCREEN_HEIGHT - DESK_HEIGHT;

/** The part of a stick, from below, that foods leave free. */
export const GRILL_STICK_MAX_BOTTOM = 0.23;

export const CHARACTER_SIZE = 0.35 * SCREEN_HEIGHT;
