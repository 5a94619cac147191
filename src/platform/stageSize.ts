import type { Point, Size } from './contract';

/** A lower one has no room for what must be legible, such as letters of a fixed size. */
const LOWEST = 667;

/** In heights. The game is drawn for a phone that is held upright. */
const WIDEST = 0.5625;

/** The stage that a window gets: with its shape, but no wider than a phone. */
export const stageFor = ({ width, height }: Size): Size => {
  const stageHeight = Math.max(LOWEST, height);
  const ratio = Math.min(WIDEST, width / height);
  return { width: Math.round(ratio * stageHeight), height: stageHeight };
};

/** How a stage lies in a window. */
export interface Frame {
  left: number;
  top: number;
  scale: number;
}

/** As large as there is room, and in the middle. */
export const frameOf = (stage: Size, window: Size): Frame => {
  const scale = Math.min(window.width / stage.width, window.height / stage.height);
  return {
    scale,
    left: (window.width - stage.width * scale) / 2,
    top: (window.height - stage.height * scale) / 2,
  };
};

/** From a place in the window to the stage. */
export const intoFrame = ({ left, top, scale }: Frame, { x, y }: Point): Point => ({
  x: (x - left) / scale,
  y: (y - top) / scale,
});
