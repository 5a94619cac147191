import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';

export interface Box {
  /** The centre. */
  x: number;
  y: number;
  width: number;
  height: number;
}

export const GasStoveHeight = 0.25 * SCREEN_HEIGHT;
export const GasStoveTopY = SCREEN_HEIGHT - GasStoveHeight;

const potHeight = 0.35 * SCREEN_HEIGHT;

/** It stands on the stove. */
export const POT: Box = {
  x: SCREEN_WIDTH / 2,
  y: GasStoveTopY - potHeight / 2,
  width: (potHeight * 883) / 740,
  height: potHeight,
};

const tool = (side: number): Box => ({
  x: SCREEN_WIDTH / 2 + side * 0.35 * POT.width,
  y: 0.2 * SCREEN_HEIGHT,
  width: 0.12 * SCREEN_HEIGHT,
  height: 0.12 * SCREEN_HEIGHT,
});

export const SUGAR_PACK = tool(-1);
export const KETTLE = tool(1);
