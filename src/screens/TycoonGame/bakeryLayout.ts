import { SCREEN_HEIGHT, SCREEN_WIDTH, WINDOW_HEIGHT } from '../../kit/layout';

export const TABLE_HEIGHT = 0.4 * WINDOW_HEIGHT;

/** Where the counter begins to hide who stands behind it. */
export const TABLE_TOP = SCREEN_HEIGHT - TABLE_HEIGHT;

export const TYCOON_IMAGE_SIZE = {
  readyGoTextImage: { width: 0.3 * WINDOW_HEIGHT, height: 0.1 * WINDOW_HEIGHT },
  customerImage: { width: 0.5 * SCREEN_WIDTH, height: 0.5 * SCREEN_WIDTH },
  speechBubbleImage: { width: 0.8 * SCREEN_WIDTH, height: 0.8 * 0.4065 * SCREEN_WIDTH },
  foodButtonImage: {
    width: 0.3 * SCREEN_WIDTH,
    height: 0.36 * SCREEN_WIDTH,
    marginHorizontal: 0.003 * SCREEN_WIDTH,
    containerBottom: 30,
  },
};

/** How much of a customer the counter hides: at rest, and while they order. */
export const CUSTOMER_HIDE_RATIO_1 = 0.5;
export const CUSTOMER_HIDE_RATIO_2 = 0.2;

/** A famous customer brings a train or a cloak. */
export const SPECIAL_CUSTOMER_INCREASE_RATIO = 1.5;

const SIDE = 0.2 * SCREEN_WIDTH;

/** Of the clock that says how long a customer still waits: its middle and its side. */
export const TIMER = {
  x: 0.05 * SCREEN_WIDTH + SIDE / 2,
  y: TABLE_TOP - 0.07 * SCREEN_HEIGHT - SIDE / 2,
  side: SIDE,
};
