import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';

/** Larger on screens that are less than twice as high as wide. */
const SCALE_UP = SCREEN_HEIGHT / SCREEN_WIDTH < 2 ? 1.2 : 1;
/** The side of the picture, where there is room for it. */
export const HOME_BUTTON_SIZE = 0.055 * SCREEN_HEIGHT * SCALE_UP;
export const HOME_BUTTONS_SPACING = 0.015 * SCREEN_HEIGHT * SCALE_UP;
export const HOME_BUTTON_FONT_SIZE = 0.014 * SCREEN_HEIGHT * SCALE_UP;

/** Between the pictures and the stage's edges. */
export const MARGINS = { left: 0.02 * SCREEN_HEIGHT, right: 0.015 * SCREEN_HEIGHT };

export const linesOf = (label: string) => label.split('\n').length;

export const labelHeight = (lines: number) =>
  0.02 * SCREEN_HEIGHT + (lines - 1) * 1.4 * HOME_BUTTON_FONT_SIZE;
