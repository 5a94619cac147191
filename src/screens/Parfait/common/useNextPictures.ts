import type { ParfaitStandType } from '../../../api/enums';
import type { ParfaitInfo } from '../../../api/ParfaitInfo';
import { useIsSettled } from '../../../kit/hooks/useIsSettled';
import { usePictures } from '../../../kit/hooks/usePictures';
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
  usePictures(isSettled ? [...picturesOn(first), ...others] : []);
};
