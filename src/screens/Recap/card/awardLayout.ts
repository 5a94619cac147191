import { SCREEN_HEIGHT } from '../../../kit/layout';
import { POBBI_AWARDS_TITLE_HEIGHT } from '../PobbiAwardsTitle';

/** Where things stand on the card, from the title down. */
export const AREA_TOP = 0.08 * SCREEN_HEIGHT;
export const CHARACTER_SIZE = 0.3 * SCREEN_HEIGHT;
export const CHARACTER_TOP = 0.02 * SCREEN_HEIGHT;
export const INFO_CONTENT_CONTAINER_HEIGHT = 0.28 * SCREEN_HEIGHT;
export const INFO_CONTENT_CONTAINER_WIDTH = (INFO_CONTENT_CONTAINER_HEIGHT * 981) / 611;
export const INFO_SECTION_INNER_CONTAINER_WIDTH = 0.8 * INFO_CONTENT_CONTAINER_WIDTH;
export const BUTTONS_TOP =
  POBBI_AWARDS_TITLE_HEIGHT +
  AREA_TOP +
  CHARACTER_SIZE +
  CHARACTER_TOP +
  INFO_CONTENT_CONTAINER_HEIGHT +
  0.05 * SCREEN_HEIGHT;

export const DESCRIPTION_FONT_SIZE = 0.07 * INFO_CONTENT_CONTAINER_HEIGHT;
export const TITLE_FONT_SIZE = (DESCRIPTION_FONT_SIZE * 24) / 17;

export const SHADOWS = {
  textShadowColor: '#001F85',
  textShadowOffset: { width: 0.001 * SCREEN_HEIGHT, height: 0.001 * SCREEN_HEIGHT },
  textShadowRadius: 0.005 * SCREEN_HEIGHT,
};
