import { SCREEN_HEIGHT as H, SCREEN_WIDTH as W } from '../../../kit/layout';
import type { GrillSettings } from '../../../play/grill/GrillSettings';
import type { Pose } from '../../../play/grill/threadFoods';
import { fanOut, posesOn } from './stickPoses';

/** The camp's fire: pit, flames and grate are squares of this size. */
export const FIRE_SIZE = 0.75 * H;
export const FIRE_X = 0.5 * W;
export const FIRE_Y = 0.37 * H;

/** What is let go in here lies on the grate. */
export const GRATE = { x: FIRE_X, y: FIRE_Y, width: 0.92 * FIRE_SIZE, height: 0.92 * FIRE_SIZE };

export const IRON = {
  x: FIRE_X,
  y: FIRE_Y,
  width: FIRE_SIZE,
  height: FIRE_SIZE,
  from: { x: 0.25 * W, y: -0.5 * H },
};

const PLATE_HEIGHT = 0.24 * H;
const PLATE = { x: FIRE_X, y: 0.86 * H, width: (PLATE_HEIGHT * 100) / 61, height: PLATE_HEIGHT };
const STICK = 1.8 * PLATE_HEIGHT;

const onGrate = [0, 1, 2].map(
  (place): Pose => ({
    x: FIRE_X + 0.15 * (place - 1) * FIRE_SIZE,
    y: FIRE_Y + 0.13 * FIRE_SIZE,
    scale: 5 / 6,
    rotation: 15 * (place - 1),
  }),
);

/** Up to three sticks at once. */
export const CAMP_FIRE: GrillSettings = {
  stick: { height: STICK, baseGap: 0.3 * STICK, minBaseGap: 0.23 * STICK },
  stickRatio: 0.32,
  iron: IRON,
  plate: PLATE,
  plateEntrance: 0.38 * H,
  onPlate: posesOn(PLATE),
  onGrate,
  grate: GRATE,
  showcase: 1200,
  rest: 800,
  finale: (sticks) => fanOut(sticks, 0.55 * H, (0.4 * H) / STICK),
  finaleDuration: 500,
  bits: 90,
};
