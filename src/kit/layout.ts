/** The stage's size is the unit of the whole game: nearly every size is a part of SCREEN_HEIGHT. */
export { SCREEN_HEIGHT, SCREEN_WIDTH, WINDOW_HEIGHT, WINDOW_WIDTH } from '../platform/stage';
