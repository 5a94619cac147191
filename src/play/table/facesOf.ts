import { ImageAssets } from '../../kit/ImageAssets';
import type { PictureSource } from '../../platform/contract';
import { type EdibleFood, listOf } from './EdibleFood';
import type { EatingWay } from './eatingWays';

/** The streamer's faces for one food. */
export interface FoodFaces {
  before: PictureSource;
  /** One after the other. */
  eating: readonly [PictureSource, ...PictureSource[]];
  /** The same for each sip of a drink. */
  sips: readonly (readonly PictureSource[])[];
  chewing: PictureSource | null;
  after: PictureSource | null;
}

/** Text that can't be read leaves the usual face: a show must not hang on a record. */
const readSips = (text: string | null | undefined): string[][] => {
  try {
    const sips: unknown = JSON.parse(text || '[]');
    return Array.isArray(sips) ? sips.filter(Array.isArray) : [];
  } catch {
    return [];
  }
};

export const facesOf = (food: EdibleFood, way: EatingWay): FoodFaces => {
  const isDrink = way.bite === 'sip';
  const [first = way.face ?? ImageAssets.eatingFace, ...others] = isDrink
    ? []
    : listOf(food.eatingImage);
  return {
    before: food.beforeEatingImage || ImageAssets.wangFace,
    eating: [first, ...others],
    sips: isDrink ? readSips(food.eatingImage) : [],
    chewing: food.chewingImage || null,
    after: food.afterEatingImage || null,
  };
};

export const allFaces = ({ before, eating, sips, chewing, after }: FoodFaces) =>
  [before, ...eating, ...sips.flat(), chewing, after].filter((face) => face !== null);
