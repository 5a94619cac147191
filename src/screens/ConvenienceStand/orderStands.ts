import type { ConvenienceStandInfo } from '../../api/ConvenienceAPI';
import { ConvenienceStandType } from '../../api/enums';

interface Visitor {
  hasPet: boolean;
  /** Comes for the code machine, which then stands at the door. */
  wantsMachine: boolean;
}

/** The stands that this store has, in the order in which this player passes them. */
export const orderStands = (
  stands: readonly ConvenienceStandInfo[],
  { hasPet, wantsMachine }: Visitor,
): ConvenienceStandInfo[] => {
  const placeOf = ({ type, petOrderIndex, orderIndex }: ConvenienceStandInfo) => {
    if (wantsMachine && type === ConvenienceStandType.PROMO) return -Infinity;
    return hasPet ? petOrderIndex : orderIndex;
  };
  return stands
    .filter(({ type }) => type in ConvenienceStandType)
    .sort((a, b) => (placeOf(a) < placeOf(b) ? -1 : placeOf(a) > placeOf(b) ? 1 : a.id - b.id));
};
