import type { ConvenienceFood } from '../../../api/ConvenienceAPI';
import { ConvenienceFoodSizeType, EaterType, StoreEatingType } from '../../../api/enums';

export type PickAnswer = 'taken' | 'ignored' | 'no pet' | 'full' | 'big inside' | 'too dear';

interface Shopper {
  /** What is in the cart or on its way there. */
  picked: readonly ConvenienceFood[];
  money: number;
  hasPet: boolean;
  /** How many foods make a cart. */
  limit: number;
}

export const isBig = ({ sizeType }: ConvenienceFood) => sizeType === ConvenienceFoodSizeType.Big;

export const priceOf = (foods: readonly ConvenienceFood[]) =>
  foods.reduce((sum, { price }) => sum + price, 0);

/** Whether a food may go into the cart. A big one always may: it throws the others out. */
export const answerPick = (
  food: ConvenienceFood,
  { picked, money, hasPet, limit }: Shopper,
): PickAnswer => {
  if (food.eatingType === StoreEatingType.Inedible) return 'ignored';
  if (food.eaterType === EaterType.Pet && !hasPet) return 'no pet';
  if (isBig(food)) return 'taken';
  if (picked.length >= limit) return 'full';
  if (picked.some(isBig)) return 'big inside';
  return priceOf([...picked, food]) <= money ? 'taken' : 'too dear';
};

/** So many foods, or a big one. */
export const isComplete = (foods: readonly ConvenienceFood[], limit: number) =>
  foods.length >= limit || foods.some(isBig);
