import type { MergingInfo } from '../../api/GrillInfo';
import { readJson } from '../../kit/utils/readJson';

const PLAIN: MergingInfo = {
  mergeCombinationData: [],
  mergeRecipeIngredientImage: [],
  mergeRecipeBgImage: '',
  mergeResultImage: '',
  mergeIngredientSilhouetteColors: [],
  mergeResultColor: '',
  mergeRecipeTextColor: '',
  mergeRecipeBannerImage: '',
  mergeRecipeBannerTextColor: '',
};

const isSticks = (value: unknown): value is number[][] =>
  Array.isArray(value) && value.length > 0 && value.every(Array.isArray);

/** Null for a recipe that makes no feast of whole sticks. */
export const readMergingInfo = (text: string | null | undefined): MergingInfo | null => {
  const given = readJson(text) as Partial<MergingInfo> | number[][] | null;
  const info: Partial<MergingInfo> = Array.isArray(given)
    ? { mergeCombinationData: given }
    : (given ?? {});
  return isSticks(info.mergeCombinationData) ? { ...PLAIN, ...info } : null;
};
