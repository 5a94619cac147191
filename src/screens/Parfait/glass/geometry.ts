import type { DecorationPlace, ParfaitFood } from '../../../api/ParfaitFood';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import { readJson } from '../../../kit/utils/readJson';
import type { Placement, Size } from '../../../platform/contract';

/** The glass is drawn at many sizes. Everything in it goes by this box. */
export const glassOf = (height: number): Size => ({ width: 0.783 * height, height });

/** The largest: its layers are laid in it. */
export const STACKED = glassOf(0.4 * SCREEN_HEIGHT);

/** While it is being filled, it stands here. */
const STANDING = glassOf(0.28 * SCREEN_HEIGHT);
export const GLASS = {
  ...STANDING,
  left: (SCREEN_WIDTH - STANDING.width) / 2,
  top: SCREEN_HEIGHT - STANDING.height - 0.06 * SCREEN_HEIGHT,
};

const SCOOP = 0.572;
export const SCOOP_SIZE = SCOOP * GLASS.height;

/** In the order in which they are filled. In percent of the glass, from its upper left corner. */
const SLOTS = [
  { x: -12, y: -30.1, rotation: -1.59 },
  { x: 38.2, y: -29.1, rotation: 13.93 },
  { x: 12, y: -57.1, rotation: 0 },
] as const;

export const MOST_SCOOPS = SLOTS.length;

export const scoopIn = (slot: number, { width, height }: Size): Placement => {
  const { x, y, rotation } = SLOTS[slot] ?? SLOTS[2];
  const side = SCOOP * height;
  return { left: (x * width) / 100, top: (y * height) / 100, width: side, height: side, rotation };
};

/** Of a decoration whose record doesn't tell its own. */
const ON_TOP: DecorationPlace = {
  decoX: 0,
  decoY: -0.8,
  decoSize: 0.36,
  decoRotation: 0,
  decoZindex: 1,
};

/** A decoration is mirrored when it goes to the left half. */
export const decorationIn = (
  { parfaitFoodInfo }: ParfaitFood,
  { width, height }: Size,
  isFlipped: boolean,
): Placement => {
  const own = readJson(parfaitFoodInfo) as Partial<DecorationPlace> | null;
  const { decoX, decoY, decoSize, decoRotation } = { ...ON_TOP, ...own };
  const side = decoSize * height;
  const turn = isFlipped ? -1 : 1;
  return {
    left: width / 2 + turn * decoX * width - side / 2,
    top: height / 2 + decoY * height - side / 2,
    width: side,
    height: side,
    rotation: turn * decoRotation,
    scaleX: turn,
  };
};

/** How large a special is beside a glass of this height. */
export const specialIn = (
  { boxSize, boxWidth, boxHeight }: ParfaitFood,
  height = GLASS.height,
): Size => {
  const own = (boxSize / 1000) * SCREEN_HEIGHT * (height / GLASS.height);
  return { width: (own * boxWidth) / boxHeight, height: own };
};
