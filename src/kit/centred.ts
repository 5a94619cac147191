import { SCREEN_HEIGHT, SCREEN_WIDTH } from './layout';

/** Where a picture of this height and shape stands in the middle of the stage. Both in stage heights. */
export const centred = (top: number, height: number, ratio: number) => {
  const width = height * ratio * SCREEN_HEIGHT;
  return {
    position: 'absolute',
    left: (SCREEN_WIDTH - width) / 2,
    top: top * SCREEN_HEIGHT,
    width,
    height: height * SCREEN_HEIGHT,
  } as const;
};
