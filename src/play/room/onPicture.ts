import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';

/** A place's picture covers the stage from its middle. Its points are those of a phone of 390 by 844. */
const SCALE = Math.max(SCREEN_WIDTH / 390, SCREEN_HEIGHT / 844);

/** Where a point of the picture is on the stage. */
export const onPicture = (x: number, y: number) => ({
  x: SCREEN_WIDTH / 2 + (x - 195) * SCALE,
  y: SCREEN_HEIGHT / 2 + (y - 422) * SCALE,
});
