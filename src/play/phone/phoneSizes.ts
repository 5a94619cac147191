import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';

/** The room that a phone may take on the stage. */
export const PHONE_MODAL_WIDTH = 0.9 * SCREEN_WIDTH;
export const PHONE_MODAL_HEIGHT = 0.8 * SCREEN_HEIGHT;

/** Height to width of its picture, which is as large as that room allows. */
const SHAPE = 1.775;
export const PHONE_IMAGE_WIDTH = Math.min(PHONE_MODAL_WIDTH, PHONE_MODAL_HEIGHT / SHAPE);
export const PHONE_IMAGE_HEIGHT = SHAPE * PHONE_IMAGE_WIDTH;

/** What an app in the phone measures itself by. */
export const PHONE_PAGE_WIDTH = 0.9 * PHONE_IMAGE_WIDTH;
export const PHONE_PAGE_HEIGHT = 0.91 * PHONE_IMAGE_HEIGHT;
