import { EatingType, ParfaitFoodType } from '../../../api/enums';
import type { CombinationPieces, ParfaitFood } from '../../../api/ParfaitFood';
import { SCREEN_HEIGHT as H, SCREEN_WIDTH as W } from '../../../kit/layout';
import { readJson } from '../../../kit/utils/readJson';
import type { BiteStep } from '../../../play/table/EdibleFood';
import { sizeOf, type TablePlace } from '../../../play/table/TableFoodEntity';
import type { ShowFood } from '../../../play/table/useShowTable';
import { decorationIn, glassOf, scoopIn } from '../glass/geometry';

const SIZE = glassOf(0.3 * H);
export const SERVED_GLASS = {
  ...SIZE,
  left: (W - SIZE.width) / 2,
  top: 0.75 * H - SIZE.height / 2,
};
const FOOT = 0.9 * H;

export const isSpecial = (foods: readonly ParfaitFood[]) =>
  foods[0]?.type === ParfaitFoodType.Combination;

/** By their places in the parfait: layers, scoops, decoration. */
export const isLayer = (index: number) => index < 3;
export const isScoop = (index: number) => index >= 3 && index < 6;

/** A piece of a special has its own face and size. */
const stepsOf = ({ parfaitFoodInfo }: ParfaitFood): BiteStep[] => {
  const pieces = readJson(parfaitFoodInfo) as Partial<CombinationPieces> | null;
  const info = pieces?.combFoodInfo;
  return (info?.pickedInfo ?? []).map(({ size, width, height }, i) => ({
    pickedSize: size,
    pickedWidth: width,
    pickedHeight: height,
    beforeEatingImage: info?.beforeEatingImages[i],
    eatingImage: info?.eatingImages[i]?.join(),
    chewingImage: info?.chewingImages[i],
    chewingDuration: info?.chewingDurations[i],
    afterEatingImage: info?.afterEatingImages[i],
    afterEatingPickedImage: info?.afterEatingPickedImages[i],
    eatingSound: info?.eatingSounds[i],
    chewingSound: info?.chewingSounds[i],
    emoji: info?.emojiList[i],
  }));
};

export const toShowFood = (food: ParfaitFood): ShowFood =>
  food.type === ParfaitFoodType.Combination
    ? // Its pieces show their faces one after the other.
      { ...food, eatingType: EatingType.Munched, steps: stepsOf(food) }
    : food;

interface Standing extends TablePlace {
  rotation: number;
}

/** Where each food is in the glass, or a special on the table. */
export const placeOf = (food: ParfaitFood, index: number, isFlipped: boolean): Standing => {
  const middle = { x: W / 2, y: 0.75 * H };
  if (food.type === ParfaitFoodType.Combination) {
    const size = sizeOf(food.boxSize, food.boxWidth, food.boxHeight);
    return { x: W / 2, y: FOOT - size.height / 2, size, rotation: 0 };
  }
  if (isLayer(index)) return { ...middle, size: SIZE, rotation: 0 };
  const place = isScoop(index) ? scoopIn(index - 3, SIZE) : decorationIn(food, SIZE, isFlipped);
  const { left = 0, top = 0, width = 0, height = width, rotation = 0 } = place;
  return {
    x: SERVED_GLASS.left + left + width / 2,
    y: SERVED_GLASS.top + top + height / 2,
    size: { width, height },
    rotation,
  };
};

/** What a bite adds to the gauge. */
export const drawPoints = ({ gaugeAmount, gaugeRange }: ParfaitFood): number =>
  Math.floor(gaugeAmount) + Math.floor(Math.random() * (Math.floor(gaugeRange) + 1));
