import type { ImageAssets } from '../../kit/ImageAssets';

export type Verdict = 'success' | 'fail';

interface Caught {
  /** The left edge of the mascot's square. */
  characterPositionX: number;
  characterSize: number;
  /** So much of his width, in the middle, has to be inside the frame. */
  judgementSizeRatio: number;
  /** Shifts that part the way he faces. */
  imageJudgementOffset: number;
  characterScaleX: number;
  holeLeft: number;
  holeWidth: number;
}

/** However high he jumps: only how far he has run counts. */
export const judgeShot = (shot: Caught): { isInside: boolean; result: Verdict } => {
  const { characterPositionX, characterSize, holeLeft, holeWidth } = shot;
  const judged = characterSize * shot.judgementSizeRatio;
  const from = characterPositionX + shot.imageJudgementOffset * shot.characterScaleX;
  const isInside =
    from + (characterSize - judged) / 2 >= holeLeft &&
    from + (characterSize + judged) / 2 <= holeLeft + holeWidth;
  return { isInside, result: isInside ? 'success' : 'fail' };
};

/** A photo, as the album shows it. */
export interface CatchPhotoGameSnapshot {
  /** The left edge of the mascot's square. */
  characterPositionX: number;
  /** Its middle, without the jump. */
  characterPositionY: number;
  characterSize: number;
  /** Its name in ImageAssets. */
  characterImageUri: keyof typeof ImageAssets;
  /** -1 when he is mirrored. */
  characterScaleX: number;
}

export const createCatchPhotoGameSnapshot = ({
  characterPositionX,
  characterPositionY,
  characterSize,
  characterImageUri,
  characterScaleX,
}: CatchPhotoGameSnapshot): CatchPhotoGameSnapshot => ({
  characterPositionX,
  characterPositionY,
  characterSize,
  characterImageUri,
  characterScaleX,
});
