import type { Point, Size } from './contract';

/** A lower one has no room for what must be legible, such as letters of a fixed size. */
const LOWEST = 667;

/** In heights. The game is drawn for a phone that is held upright. */
const WIDEST = 0.5625;

/** The stage that a window gets: with its shape, but no wider than a phone. */
export const stageFor = (window: Size): Size => {
  const height = Math.max(LOWEST, window.height);
  // Not rounded, or a low stage would leave a hair's breadth of its window free.
  const width = Math.min(WIDEST * height, (window.width * height) / window.height);
  return { width, height };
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
