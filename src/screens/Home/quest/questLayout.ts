import { SCREEN_HEIGHT } from '../../../kit/layout';

export const MODAL_HEIGHT = 0.45 * SCREEN_HEIGHT;
/** The card's picture is 2417 wide and 2925 high. */
export const MODAL_WIDTH = (MODAL_HEIGHT * 2417) / 2925;
export const REWARD_IMAGE_SIZE = 0.25 * MODAL_HEIGHT;
