import { PetMotionType } from '../../../api/enums';
import type { PetMotion } from '../../../api/records';
import type { Auth } from '../../../contexts/AuthContext';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import { cfImage } from '../../../kit/utils/cfImage';

const { Default, Shine, BeforeEating, Eating, AfterEatingImage } = PetMotionType;
/** Drawn on the idle picture's canvas. */
const IN_PLACE = [Default, Shine, BeforeEating, Eating];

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
  if (IN_PLACE.includes(motion.type)) {
    return { left: 0, top: 0, width: box.width, height: box.height };
  }
  const { width, height, overlap, leftMargin } = petSize(motion, sizeRatio);
  return {
    width,
    height,
    left: ignoreLeftMargin ? (box.width - width) / 2 : leftMargin,
    top: box.height - box.overlap + overlap - height,
  };
};

/** What is seen only of a pet that is fed, at the size in which it sits at a table. */
export const mealPictures = (_: object, { userInfo }: Pick<Auth, 'userInfo'>): string[] => {
  const motions = userInfo.userPet?.pet.petMotions ?? [];
  const idle = motions.find(({ type }) => type === Default);
  if (!idle) return [];
  return motions
    .filter(({ type }) => [Shine, BeforeEating, Eating, AfterEatingImage].includes(type))
    .map((motion) => cfImage(motion.motionImage, petBox(motion, idle, 1, true)));
};
