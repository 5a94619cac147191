import { SCREEN_HEIGHT as H, SCREEN_WIDTH as W } from '../../../kit/layout';
import type { Box } from '../../../play/grill/Fireplace';
import type { Pose } from '../../../play/grill/threadFoods';

const SLANT = (-15 * Math.PI) / 180;

/** Three side by side on a plate, each a little higher than the one before. */
export const posesOn = (plate: Box): Pose[] =>
  [0, 1, 2].map((place) => {
    const step = 0.22 * plate.width * place;
    return {
      x: plate.x - 0.2 * plate.width + Math.cos(SLANT) * step,
      y: plate.y + 0.1 * plate.height + Math.sin(SLANT) * step,
      scale: 0.65,
      rotation: -40,
    };
  });

/** In the end they lean on one another like a fan. `y` is their middle. */
export const fanOut = (sticks: number, y: number, scale: number): Pose[] =>
  Array.from({ length: sticks }, (_, i) => {
    const aside = sticks === 1 ? 0 : (2 * i) / (sticks - 1) - 1;
    return { x: 0.5 * W + 0.1 * H * aside, y, scale, rotation: 15 * aside };
  });
