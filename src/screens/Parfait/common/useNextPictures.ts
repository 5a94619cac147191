import type { ParfaitStandType } from '../../../api/enums';
import type { ParfaitInfo } from '../../../api/ParfaitInfo';
import { useIsSettled } from '../../../kit/hooks/useIsSettled';
import { usePicturesAhead } from '../../../kit/hooks/usePicturesAhead';
import type { PictureSource } from '../../../platform/contract';
import { picturesOn } from '../../../play/counter/picturesOn';
import { standsOf } from '../parfaitStands';

/** Fetches the first stand of the next step, or whatever else it opens with, once this one has all its own. */
export const useNextPictures = (
  info: ParfaitInfo,
  type: ParfaitStandType,
  others: readonly (PictureSource | undefined)[] = [],
) => {
  const isSettled = useIsSettled();
  const [first] = standsOf(info, type);
  usePicturesAhead(isSettled ? [...picturesOn(first), ...others] : []);
};
