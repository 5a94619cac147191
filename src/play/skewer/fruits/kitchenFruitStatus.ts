import { FruitType } from '../../../api/enums';
import type { KitchenFruit } from '../../../api/KitchenInfo';

export enum KitchenFruitStatus {
  /** Can be threaded. */
  Activated = 'activated',
  Purchasable = 'purchasable',
  /** Its day has not come. */
  Locked = 'locked',
  /** An ad lends it for this visit. */
  AD = 'AD',
}

/** What a fruit is to a player on the given day. */
export const kitchenFruitStatus = (
  { owned, type, stageId }: Pick<KitchenFruit, 'owned' | 'type' | 'stageId'>,
  day: number,
) => {
  if (owned) return KitchenFruitStatus.Activated;
  if (type === FruitType.AD) return KitchenFruitStatus.AD;
  return stageId <= day ? KitchenFruitStatus.Purchasable : KitchenFruitStatus.Locked;
};
