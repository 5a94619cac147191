import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';

export const MODAL_HEIGHT = 0.45 * SCREEN_HEIGHT;
/** The card's picture is 2417 wide and 2925 high. */
export const MODAL_WIDTH = (MODAL_HEIGHT * 2417) / 2925;
export const REWARD_IMAGE_SIZE = 0.25 * MODAL_HEIGHT;
/** What lies in a slot of the card. */
export const SLOT_PICTURE = 0.84 * REWARD_IMAGE_SIZE;
/** What a step has paid, before it is stamped. */
export const REVEALED_PICTURE = 0.48 * SCREEN_WIDTH;
