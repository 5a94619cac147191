import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';

/** `x` and `y` are its centre. */
export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** The view that fills a box. */
export const placeOf = ({ x, y, width, height }: Box) =>
  ({
    position: 'absolute',
    left: x - width / 2,
    top: y - height / 2,
    width,
    height,
  }) as const;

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

const side = 0.12 * SCREEN_HEIGHT;
const tool = (x: number): Box => ({ x, y: 0.2 * SCREEN_HEIGHT, width: side, height: side });

export const SUGAR_PACK = tool(POT.x - 0.35 * POT.width);
export const KETTLE = tool(POT.x + 0.35 * POT.width);

/** Between two heights, `width` of a tool's side wide. */
const stream = (left: number, top: number, bottom: number): Box => ({
  x: left + 0.1 * side,
  y: (top + bottom) / 2,
  width: 0.2 * side,
  height: bottom - top,
});

const potBottom = POT.y + POT.height / 2;

/** From the pack's right edge and from the kettle's spout, down into the pot. */
export const SUGAR_STREAM = stream(
  SUGAR_PACK.x + 0.3 * side,
  SUGAR_PACK.y + 0.2 * side,
  potBottom - 0.1 * side,
);
export const WATER_STREAM = stream(
  KETTLE.x - 0.42 * side,
  KETTLE.y + 0.3 * side,
  potBottom - 0.07 * side,
);
