import type { ConvenienceFood } from '../../../api/ConvenienceAPI';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import { isBig } from './answerPick';

export interface CartSettings {
  /** How many foods make a cart. */
  limit: number;
  /** The cart's pictures, and how far its foods lie from one another, in parts of the screen's height. */
  width: number;
  height: number;
  radius: number;
  /** How much higher than the store's it stands, and how much higher its foods lie in it. */
  lift?: number;
  pile?: number;
}

export const STORE_CART: CartSettings = { limit: 5, width: 0.27, height: 0.15, radius: 0.04 };

/** Where the cart stands on the stage. */
export const cartTop = ({ lift = 0 }: CartSettings) => (0.8 - lift) * SCREEN_HEIGHT;
export const cartLeft = ({ width }: CartSettings) =>
  0.49 * SCREEN_WIDTH + (0.01 - width / 2) * SCREEN_HEIGHT;

/** The corners of a pentagon in the order in which foods fill them: the newest one is on top. */
const CORNERS = [0, 4, 1, 3, 2];
/** The more there are, the higher they pile. */
const MIDDLE = [0.115, 0.1, 0.09, 0.075];
const FULL = 0.065;

/** The height of a package of 1000. */
const UNIT = 0.74 * SCREEN_HEIGHT;
const BIG_UNIT = 0.5 * SCREEN_HEIGHT;

/** How a food lies in a cart of so many, from the cart's upper left corner. */
export const slotOf = (food: ConvenienceFood, index: number, count: number, cart: CartSettings) => {
  const corner = CORNERS[(count - 1 - index) % CORNERS.length] ?? 0;
  const angle = (corner * 2 * Math.PI) / CORNERS.length;
  const x = (cart.width / 2 + cart.radius * Math.sin(angle)) * SCREEN_HEIGHT;
  const middle = (MIDDLE[count - 1] ?? FULL) - (cart.pile ?? 0);
  const y = (middle - cart.radius * Math.cos(angle)) * SCREEN_HEIGHT;
  const height = ((isBig(food) ? BIG_UNIT : UNIT) * food.packageSize) / 1000;
  const width = (height * food.packageWidth) / food.packageHeight;
  return {
    left: x - width / 2,
    top: y - height / 2 - (isBig(food) ? 0.2 * height : 0),
    width,
    height,
    rotation: index % 2 ? 5 : -5,
  };
};
