import { SCREEN_HEIGHT as H, SCREEN_WIDTH as W } from '../../../kit/layout';
import type { GrillSettings } from '../../../play/grill/GrillSettings';
import type { Pose } from '../../../play/grill/threadFoods';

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

const PLACES = [0, 1, 2];
const SLANT = (-15 * Math.PI) / 180;

/** Side by side on the plate, each a little higher than the one before. */
const onPlate = PLACES.map((place): Pose => {
  const step = 0.22 * PLATE.width * place;
  return {
    x: PLATE.x - 0.2 * PLATE.width + Math.cos(SLANT) * step,
    y: PLATE.y + 0.1 * PLATE.height + Math.sin(SLANT) * step,
    scale: 0.65,
    rotation: -40,
  };
});

const onGrate = PLACES.map(
  (place): Pose => ({
    x: FIRE_X + 0.15 * (place - 1) * FIRE_SIZE,
    y: FIRE_Y + 0.13 * FIRE_SIZE,
    scale: 5 / 6,
    rotation: 15 * (place - 1),
  }),
);

/** In the end they lean on one another like a fan. */
const finale = (sticks: number): Pose[] =>
  Array.from({ length: sticks }, (_, i) => {
    const aside = sticks === 1 ? 0 : (2 * i) / (sticks - 1) - 1;
    return {
      x: FIRE_X + 0.1 * H * aside,
      y: 0.55 * H,
      scale: (0.4 * H) / STICK,
      rotation: 15 * aside,
    };
  });

/** Up to three sticks at once. */
export const CAMP_FIRE: GrillSettings = {
  stick: { height: STICK, baseGap: 0.3 * STICK, minBaseGap: 0.23 * STICK },
  stickRatio: 0.32,
  iron: IRON,
  plate: PLATE,
  plateEntrance: 0.38 * H,
  onPlate,
  onGrate,
  grate: GRATE,
  showcase: 1200,
  rest: 800,
  finale,
  finaleDuration: 500,
  bits: 90,
};
