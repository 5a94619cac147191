import { SCREEN_HEIGHT } from '../../kit/layout';

/** Where a doll waits unseen, and where the first one waits to be packed: its centre. */
export const START_Y = 0.12 * SCREEN_HEIGHT;
export const STOP_Y = 0.6 * SCREEN_HEIGHT;

export const DOLL = 0.08 * SCREEN_HEIGHT;
