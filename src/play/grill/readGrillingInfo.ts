import type { GrillingInfo } from '../../api/GrillFood';
import { readJson } from '../../kit/utils/readJson';
import { listOf } from '../table/EdibleFood';

/** What leaps off something on the grate. */
export interface Leaping {
  kind: GrillingInfo['effectType'];
  pictures: readonly string[];
  /** Of one piece, beside the length of a stick. */
  size: number;
  /** How it crackles by itself. */
  sound: string | null;
}

/** The usual size of a piece. */
const SIZES = { oil: 0.017, popcorn: 0.07 };

/** Null when nothing does. */
export const readGrillingInfo = (text: string | null | undefined): Leaping | null => {
  const info = readJson(text) as Partial<GrillingInfo> | null;
  const kind = info?.effectType;
  if (kind !== 'oil' && kind !== 'popcorn') return null;
  const pictures = listOf(info?.effectImage).map((picture) => picture.trim());
  if (pictures.length === 0) return null;
  const sound = info?.effectSound?.startsWith('http') ? info.effectSound : null;
  return { kind, pictures, size: info?.relativeSize ?? SIZES[kind], sound };
};
