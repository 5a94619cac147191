import type { PuzzleFood } from '../../api/GlobalMissionAPI';
import { ImageAssets } from '../../kit/ImageAssets';
import { cakeOf } from './cake';
import { FACES } from './faces';

/** All that can be seen while the cake is eaten. */
export const feastPictures = (food: PuzzleFood | undefined) => {
  const { candles, blows, cakes, slices } = cakeOf(food);
  const faces = Object.values(FACES).flatMap((face) => Object.values(face ?? {}));
  return [
    ImageAssets.puzzleEatingBg,
    ...candles,
    ...blows,
    ...cakes,
    ...slices,
    ...faces.map((feature) => feature && ImageAssets[feature.image]),
  ];
};
