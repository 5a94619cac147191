import type { ConvenienceStandInfo } from '../../../api/ConvenienceAPI';
import type { ConvenienceStandType } from '../../../api/enums';

interface Order {
  /** What this shop has. */
  kinds: readonly ConvenienceStandType[];
  hasPet: boolean;
  /** What the player has come for stands at the door. */
  first?: ConvenienceStandType;
}

/** A shop's stands in the order in which this player passes them. */
export const orderStands = (
  stands: readonly ConvenienceStandInfo[],
  { kinds, hasPet, first }: Order,
): ConvenienceStandInfo[] => {
  const placeOf = ({ type, petOrderIndex, orderIndex }: ConvenienceStandInfo) => {
    if (type === first) return -Infinity;
    return hasPet ? petOrderIndex : orderIndex;
  };
  return stands
    .filter(({ type }) => kinds.includes(type))
    .sort((a, b) => (placeOf(a) < placeOf(b) ? -1 : placeOf(a) > placeOf(b) ? 1 : a.id - b.id));
};
