import type { GrillInfo } from '../../../api/GrillInfo';
import { useIsSettled } from '../../../kit/hooks/useIsSettled';
import { usePicturesAhead } from '../../../kit/hooks/usePicturesAhead';
import { cfImage } from '../../../kit/utils/cfImage';
import type { Recipe } from '../../../play/counter/book/Recipe';
import { matchPictures } from '../match/matchPictures';

/** All foods are drawn in the smallest size that there is. */
const SMALL = { width: 1 };

/** Fetches what may come of the sticks, and what the match screen begins with. */
export const useNextPictures = (info: GrillInfo, recipes: readonly Recipe[]) => {
  const isSettled = useIsSettled();
  const foods = recipes.flatMap(({ ingredients, result }) => [result, ...ingredients]);
  usePicturesAhead(isSettled ? foods.map((food) => cfImage(food, SMALL)) : []);
  usePicturesAhead(isSettled ? matchPictures(info) : []);
};
