import { SCREEN_HEIGHT as H, SCREEN_WIDTH as W } from '../../../kit/layout';

const BOX_HEIGHT = 0.35 * H;
export const BOX = { x: 0.5 * W, y: 0.7 * H, width: 0.82 * BOX_HEIGHT, height: BOX_HEIGHT };

const MATCH_HEIGHT = 0.17 * H;
export const MATCH = { width: (MATCH_HEIGHT * 9) / 31, height: MATCH_HEIGHT };

/** From a match's middle to the middle of its head. */
export const TO_HEAD = 0.35 * MATCH_HEIGHT;

/** Five of them stand side by side, half out of the box. */
const SLOTS = 5;
export const slotOf = (index: number) => ({
  x: BOX.x + (index - (SLOTS - 1) / 2) * 0.15 * BOX.width,
  y: BOX.y - 0.3 * BOX.height - 0.5 * MATCH_HEIGHT,
});
/** How much farther out a finger can pull one. */
export const LIFT = 0.4 * MATCH_HEIGHT;

/** Where it is struck: the box makes room, and the head lies on its rough side. */
export const ASIDE = BOX.x - 0.6 * BOX.width;
export const STRIKE = {
  x: 0.5 * W,
  y: BOX.y + 0.5 * BOX.height - 0.3 * MATCH_HEIGHT,
  rotation: -120,
};
/** Struck beyond this height, it burns. */
export const IGNITION = BOX.y - 0.4 * BOX.height;
/** A burning match is held more upright. */
export const BURNING = -100;

/** Where the fire is to be, whatever a throw looks like. */
export const PIT = { x: 0.5 * W + MATCH.width / 2, y: 0.5 * H };
