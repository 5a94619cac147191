import type { PetMotion } from '../../../api/records';
import { SCREEN_HEIGHT } from '../../../kit/layout';

/** A motion's picture as it is drawn; `overlap` of it lies below the line on which the pet stands. */
export const petSize = (motion: PetMotion, sizeRatio: number) => {
  const height = (motion.size / 1000) * SCREEN_HEIGHT * sizeRatio;
  return {
    height,
    width: (height * motion.width) / motion.height,
    overlap: (height * motion.overlapHeight) / motion.height,
    leftMargin: (motion.leftMargin / 1000) * SCREEN_HEIGHT * sizeRatio,
  };
};

/** Where a motion's picture lies in the box of the idle one, so that both stand on the same line. */
export const petBox = (
  motion: PetMotion,
  idle: PetMotion,
  sizeRatio: number,
  ignoreLeftMargin: boolean,
) => {
  const box = petSize(idle, sizeRatio);
  const { width, height, overlap, leftMargin } = petSize(motion, sizeRatio);
  return {
    width,
    height,
    left: ignoreLeftMargin ? (box.width - width) / 2 : leftMargin,
    top: box.height - box.overlap + overlap - height,
  };
};
