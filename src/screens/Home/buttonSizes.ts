import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';

/** Larger on screens that are less than twice as high as wide. */
export const SCALE_UP = SCREEN_HEIGHT / SCREEN_WIDTH < 2 ? 1.2 : 1;
/** The side of the picture. */
export const HOME_BUTTON_SIZE = 0.055 * SCREEN_HEIGHT * SCALE_UP;
/** The picture and its label. */
export const HOME_BUTTON_HEIGHT = HOME_BUTTON_SIZE + 0.02 * SCREEN_HEIGHT;
export const HOME_BUTTONS_SPACING = 0.015 * SCREEN_HEIGHT * SCALE_UP;
export const HOME_BUTTON_FONT_SIZE = 0.014 * SCREEN_HEIGHT * SCALE_UP;
