import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';

export const boardHeight = 0.25 * SCREEN_HEIGHT;
export const boardWidth = 1.4 * boardHeight;

/** The side of a place in the line of fans. */
export const characterContainerSize = SCREEN_WIDTH / 2;

/** A square, and how far above the middle of its place it stands. */
export const FAN = { side: 0.29 * SCREEN_HEIGHT, lift: 0.09 * SCREEN_HEIGHT };

/** The middle of whoever is being signed for. */
export const SPOT = {
  x: SCREEN_WIDTH / 2,
  y: 0.5 * SCREEN_HEIGHT + characterContainerSize / 2 - FAN.lift,
};

/** Where the drawings are judged. */
export const BOARD_TOP = 0.69 * SCREEN_HEIGHT;
