import { LunchFoodSlotType } from '../../api/enums';
import type { LunchTrayFood } from '../../api/LunchInfo';
import type { Size } from '../../platform/contract';

const RATIO = 2348 / 1403;

/** Where a tray lies, and how large everything on it is: in the show 1 is the screen's height. */
export interface TrayPlace {
  middle: number;
  top: number;
  unit: number;
}

export const traySize = (unit: number): Size => ({
  width: 0.275 * unit * RATIO,
  height: 0.275 * unit,
});

/** From the tray's middle and from its upper edge, in shares of its sides: three small places, two large. */
const PLACES = [
  [-0.27, 0.08],
  [0, 0.08],
  [0.27, 0.08],
  [-0.227, 0.575],
  [0.227, 0.575],
] as const;

/** Whatever lies in them fills them. */
const SIZES: { [slot: number]: Size | undefined } = {
  [LunchFoodSlotType.Side]: { width: (0.172 * 393) / 433, height: 0.172 },
  [LunchFoodSlotType.Main]: { width: (0.164 * 533) / 415, height: 0.164 },
};

/** Which food covers which: the drink stands behind the tray, and the large places come first. */
export const TRAY_LAYERS = [9, 10, 9, 11, 11, 8];

/** The middle and the size of a food in one of the tray's places. Null for what lies elsewhere. */
export const trayPlaceOf = (
  { slotType }: Pick<LunchTrayFood, 'slotType'>,
  index: number,
  { middle, top, unit }: TrayPlace,
) => {
  const [place, size] = [PLACES[index], SIZES[slotType]];
  if (!place || !size) return null;
  const { width, height } = traySize(unit);
  return {
    x: middle + place[0] * width,
    y: top + place[1] * height,
    size: { width: size.width * unit, height: size.height * unit },
  };
};
