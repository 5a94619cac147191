import { SCREEN_HEIGHT as H, SCREEN_WIDTH as W } from '../../../kit/layout';
import type { Box } from '../../../play/grill/Fireplace';
import type { StickSettings } from '../../../play/grill/ThreadedStick';
import { posesOn } from '../fire/stickPoses';

/** The picture of the camp with its pit. */
export const CAMP_RATIO = 1024 / 1073;

/** Whatever food is held in here cooks. It is wider than a phone, and ends above the plate. */
export const FLAMES: Box = {
  x: 0.5 * W,
  y: 0.38 * H,
  width: 0.6 * H * CAMP_RATIO,
  height: 0.6 * H,
};

const PLATE_HEIGHT = 0.2 * H;
export const PLATE: Box = {
  x: 0.5 * W,
  y: 0.86 * H,
  width: (PLATE_HEIGHT * 100) / 61,
  height: PLATE_HEIGHT,
};

const STICK = 0.4 * H;

/** The topmost food sits on the tip. */
export const OPEN_FIRE: StickSettings = {
  stick: { height: STICK, baseGap: 0.3 * STICK, minBaseGap: 0.23 * STICK, topOffset: 0 },
  // As wide as its foods: they can be touched, too.
  stickRatio: 0.32,
  onPlate: posesOn(PLATE),
};
