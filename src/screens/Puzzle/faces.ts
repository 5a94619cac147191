import type { ImageAssets } from '../../kit/ImageAssets';
import { SCREEN_HEIGHT } from '../../kit/layout';
import { CharacterStatus } from './Feast';
import type { PartKey } from './mascotParts';

interface Feature {
  image: keyof typeof ImageAssets;
  /** In layout units. */
  width: number;
  height: number;
}

/** What takes the place of some parts; null hides them. */
export type Face = { readonly [Key in PartKey]?: Feature | null };

const feature =
  (scale: number) =>
  (image: Feature['image'], width: number, height: number): Feature => ({
    image,
    width: width * scale * SCREEN_HEIGHT,
    height: height * scale * SCREEN_HEIGHT,
  });
const small = feature(0.0003);
const large = feature(0.0006);

const NO_CHEEKS = { left_cheek: null, right_cheek: null };

/** How he looks in each status; in all others as he was put together. */
export const FACES: { readonly [Status in CharacterStatus]?: Face } = {
  [CharacterStatus.Blowing]: {
    mouth: small('puzzleBlowingMouth', 37, 76),
    left_eye: small('puzzleBlowingLeftEye', 192, 238),
    right_eye: small('puzzleBlowingRightEye', 215, 258),
    ...NO_CHEEKS,
  },
  [CharacterStatus.Wang]: {
    mouth: large('puzzleWangMouth', 168, 141),
    left_eye: large('puzzleWangLeftEye', 98, 121),
    right_eye: large('puzzleWangRightEye', 113, 148),
    ...NO_CHEEKS,
  },
  [CharacterStatus.Eating]: {
    mouth: large('puzzleEatingMouth', 139, 82),
    left_eye: large('puzzleEatingLeftEye', 103, 157),
    right_eye: large('puzzleEatingRightEye', 106, 161),
    ...NO_CHEEKS,
  },
  [CharacterStatus.Chewing]: { mouth: large('puzzleChewingMouth', 67, 41) },
};
