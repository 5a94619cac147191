import { LunchFoodSlotType } from '../../../api/enums';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import type { Size } from '../../../platform/contract';
import type { Box } from '../../../play/counter/placeUnder';

interface Place extends Box {
  index: number;
  slot: LunchFoodSlotType;
}

const { Side, Main } = LunchFoodSlotType;

const TRAY_HEIGHT = 0.24 * SCREEN_HEIGHT;
export const TRAY: Size = { width: (TRAY_HEIGHT * 2347) / 1403, height: TRAY_HEIGHT };
export const TRAY_TOP = 0.58 * SCREEN_HEIGHT;

/** The places in shares of the tray: three small ones above two large ones. */
const PLACES: Omit<Place, 'index'>[] = [
  { slot: Side, x: 0.1, y: 0.1, width: 0.26, height: 0.23 },
  { slot: Side, x: 0.37, y: 0.1, width: 0.26, height: 0.23 },
  { slot: Side, x: 0.641, y: 0.1, width: 0.26, height: 0.23 },
  { slot: Main, x: 0.062, y: 0.35, width: 0.38, height: 0.351 },
  { slot: Main, x: 0.52, y: 0.35, width: 0.38, height: 0.351 },
];

export const PLACE_COUNT = PLACES.length;

/** The places of a tray that lies there. */
export const placesIn = (tray: Box): Place[] =>
  PLACES.map(({ slot, x, y, width, height }, index) => ({
    index,
    slot,
    x: tray.x + x * tray.width,
    y: tray.y + y * tray.height,
    width: width * tray.width,
    height: height * tray.height,
  }));

/** Foods rise above their places, so their pictures are larger. */
const LOOKS = {
  [Side]: { height: 2.67, ratio: 393 / 433, up: 0.515, left: 0.105 },
  [Main]: { height: 1.68, ratio: 533 / 415, up: 0.11, left: 0.036 },
};

/** Where the picture of a food lies on the tray. */
export const pictureBoxes = placesIn({ x: 0, y: 0, ...TRAY }).map((place) => {
  const look = place.slot === Side ? LOOKS[Side] : LOOKS[Main];
  const height = place.height * look.height;
  const width = height * look.ratio;
  return { left: place.x - width * look.left, top: place.y - height * look.up, width, height };
});

/** Row by row, as the show takes them. */
export const inRows = <Item>(items: readonly Item[]): Item[][] => [
  items.slice(0, 3),
  items.slice(3),
];
