import type { PlatingData } from '../../api/GrillFood';
import { readJson } from '../../kit/utils/readJson';

/** Null for what can't be put on a plate. */
export const parsePlatingData = (text: string | null | undefined): PlatingData | null => {
  const data = readJson(text) as Partial<PlatingData> | null;
  const sizes = [data?.width, data?.height, data?.size];
  return typeof data?.image === 'string' && sizes.every((size) => typeof size === 'number')
    ? (data as PlatingData)
    : null;
};
