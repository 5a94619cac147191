import type { PuzzleFood } from '../../api/GlobalMissionAPI';
import { ImageAssets } from '../../kit/ImageAssets';
import { cakeOf } from './cake';
import { FACES } from './faces';

/** The cake until its candles are blown out, and then what is eaten first. */
export const openingPictures = (food: PuzzleFood | undefined) => {
  const { candles, blows, cakes, slices } = cakeOf(food);
  return [
    ImageAssets.puzzleEatingBg,
    ...candles,
    ...blows,
    ...cakes.slice(0, 1),
    ...slices.slice(0, 1),
  ];
};

/** All that can be seen while the cake is eaten. */
export const feastPictures = (food: PuzzleFood | undefined) => {
  const { cakes, slices } = cakeOf(food);
  const faces = Object.values(FACES).flatMap((face) => Object.values(face ?? {}));
  return [
    ...openingPictures(food),
    ...faces.map((feature) => feature && ImageAssets[feature.image]),
    ...cakes,
    ...slices,
  ];
};
