import { ImageAssets } from '../../kit/ImageAssets';
import { shuffleArray } from '../../kit/utils/shuffleArray';

interface Stage {
  /** Of the mascot, in stage heights. */
  size: number;
  /** One way across the street takes 2000 ms / `speed`. */
  speed: number;
  /** So much of his width has to be inside the frame. */
  judgementSizeRatio: number;
  /** The more, the slower he is at the edges and the faster in the middle. */
  accelerationIntensity: number;
}

/** One for each round. */
export const CATCH_PHOTO_GAME_STAGES: readonly Stage[] = [
  { size: 0.14, speed: 1, judgementSizeRatio: 0.4, accelerationIntensity: 0.2 },
  { size: 0.16, speed: 1.5, judgementSizeRatio: 0.4, accelerationIntensity: 0.3 },
  { size: 0.2, speed: 2, judgementSizeRatio: 0.4, accelerationIntensity: 0.4 },
  { size: 0.23, speed: 2.3, judgementSizeRatio: 0.4, accelerationIntensity: 0.5 },
  { size: 0.25, speed: 2.7, judgementSizeRatio: 0.4, accelerationIntensity: 0.6 },
  { size: 0.28, speed: 3, judgementSizeRatio: 0.3, accelerationIntensity: 0.7 },
  { size: 0.32, speed: 3.3, judgementSizeRatio: 0.3, accelerationIntensity: 0.8 },
  { size: 0.33, speed: 3.8, judgementSizeRatio: 0.3, accelerationIntensity: 0.9 },
];

export interface Jump {
  /** With the rest after it, in ms. */
  duration: number;
  /** In stage heights. */
  height: number;
}

/** Dealt to the rounds anew in each game, as the pictures are. */
export const CATCH_PHOTO_GAME_JUMP_CONFIGS: readonly Jump[] = [
  { duration: 250, height: 0.02 },
  { duration: 320, height: 0.035 },
  { duration: 280, height: 0.025 },
  { duration: 360, height: 0.04 },
  { duration: 270, height: 0.03 },
  { duration: 300, height: 0.02 },
  { duration: 380, height: 0.045 },
  { duration: 310, height: 0.035 },
];

/** How he looks on the run, on a good photo and on a spoiled one. */
export type Pose = 'normal' | 'success' | 'fail';

type ImageName = keyof typeof ImageAssets;

/** By their names in ImageAssets, since an album travels from screen to screen. */
export interface CatchPhotoRoundImages extends Record<Pose, ImageName> {
  /** The same out of focus, for what is outside the frame. */
  soft: Record<Pose, ImageName>;
  /** How the pictures face on the way to the right: -1 mirrors them. */
  initialDirection: 1 | -1;
  /** Shifts what has to be inside the frame, in layout units. */
  judgementOffset: number;
}

export const CATCH_PHOTO_GAME_ROUND_IMAGES = ([1, 2, 3, 4, 5, 6, 7, 8] as const).map(
  (n): CatchPhotoRoundImages => ({
    normal: `catchPobbi${n}`,
    success: `catchPobbi${n}P`,
    fail: `catchPobbi${n}N`,
    soft: {
      normal: `catchPobbi${n}Soft`,
      success: `catchPobbi${n}PSoft`,
      fail: `catchPobbi${n}NSoft`,
    },
    initialDirection: -1,
    judgementOffset: 0,
  }),
);

export const picturesOf = ({ normal, success, fail }: Record<Pose, ImageName>) => ({
  normal: ImageAssets[normal],
  success: ImageAssets[success],
  fail: ImageAssets[fail],
});

export interface Round {
  stage: Stage;
  jump: Jump;
  images: CatchPhotoRoundImages;
}

/** All rounds of a game. */
export const dealRounds = (): Round[] => {
  const images = shuffleArray(CATCH_PHOTO_GAME_ROUND_IMAGES);
  const jumps = shuffleArray(CATCH_PHOTO_GAME_JUMP_CONFIGS);
  return CATCH_PHOTO_GAME_STAGES.flatMap((stage, i) => {
    const [jump, image] = [jumps[i], images[i]];
    return jump && image ? { stage, jump, images: image } : [];
  });
};
