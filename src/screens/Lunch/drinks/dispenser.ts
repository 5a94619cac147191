import { LunchStandType } from '../../../api/enums';
import type { LunchInfo } from '../../../api/LunchInfo';
import type { DispenserInfo } from '../../../api/LunchMenu';
import { cfImage } from '../../../kit/utils/cfImage';
import { standsOf } from '../lunchStands';

export const readDispenserInfo = (text: string | undefined): DispenserInfo => {
  try {
    return JSON.parse(text || '{}') ?? {};
  } catch {
    return {};
  }
};

/** Of all drinks that the player may choose to pour, and of their machines. */
export const dispenserPictures = (info: LunchInfo): string[] =>
  standsOf(info, LunchStandType.BEVERAGE)
    .flatMap(({ containers }) => containers)
    .flatMap(({ state, food: { lunchMenuDispenser: machine, lunchFoods } }) =>
      state === 'open' && machine
        ? [
            ...Object.values({ ...machine }),
            ...Object.values({ ...readDispenserInfo(lunchFoods[0]?.dispenserInfo) }),
          ]
        : [],
    )
    .map((picture) => cfImage(picture));
