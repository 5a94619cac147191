import type { GuestCharacterInfo } from '../../../api/ChristmasPackageInfo';
import type { ConvenienceFood } from '../../../api/ConvenienceAPI';
import { ConvenienceFoodAfterEffectType, EatingType } from '../../../api/enums';
import { ImageAssets } from '../../../kit/ImageAssets';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import { besideStreamer } from '../../../play/table/bursts';
import type { TableSettings } from '../../../play/table/EatingTable';
import { EATING_WAYS, type EatingWays } from '../../../play/table/eatingWays';
import { tablePlace as at } from '../../../play/table/tablePlace';
import type { ShowFood } from '../../../play/table/useShowTable';

/** The table's picture has a mat for each of them. */
const THREE = [at(-0.115, 0.67), at(0, 0.81, 1.2), at(0.115, 0.67)];
const ALONE = [at(0, 0.7)];

/** The one in front covers the others. */
export const LAYERS = [9, 11, 10];

const HEIGHT = 0.52 * SCREEN_HEIGHT;
export const TABLE = {
  top: 0.55 * SCREEN_HEIGHT,
  height: HEIGHT,
  width: (HEIGHT * 1561) / 1046,
};

const STREAMER = { y: 0.46, size: 0.32 };

/** They rise from the streamer's head. */
export const fromHead = besideStreamer(STREAMER.y - 0.5 * STREAMER.size, 0.5);

/** Drinks keep their glass: it is lifted to the lips by its rim. */
const WAYS: EatingWays = {
  ...EATING_WAYS,
  [EatingType.Whole]: {
    takes: 'food',
    isBoxed: false,
    leavesLastPicture: false,
    bite: 'once',
    reach: 0.12,
    hasBoxSize: true,
  },
  [EatingType.Drink]: {
    takes: 'food',
    isBoxed: false,
    leavesLastPicture: true,
    bite: 'once',
    reach: 0.2,
    rim: 0.3,
    face: ImageAssets.drinkFace,
    hasBoxSize: true,
  },
};

/** On the table each food has its package's proportions. */
export const unwrapped = (food: ConvenienceFood): ShowFood => ({
  ...food,
  boxSize: food.boxSize ?? food.pickedSize,
  boxWidth: food.packageWidth,
  boxHeight: food.packageHeight,
});

export const marketTable = (
  foods: readonly unknown[],
  guest: GuestCharacterInfo | null = null,
): TableSettings => ({
  guest,
  character: {
    ...STREAMER,
    aside: guest ? 0.35 * STREAMER.size : 0,
    poses: [
      ImageAssets.lovelyFace,
      ImageAssets.shineFace,
      ImageAssets.burpingFace,
      ImageAssets.wowFace,
    ],
    startled: [ImageAssets.shineFace],
  },
  lift: 0.05,
  places: foods.length === 1 ? ALONE : THREE,
  ways: WAYS,
  effects: [ConvenienceFoodAfterEffectType.Drop],
});
