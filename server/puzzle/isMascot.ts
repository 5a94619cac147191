import { PUZZLE_PART_KEYS } from '../../src/api/enums';

const isPlaced = (piece: unknown, key: string): boolean => {
  const { left, top, ...part } = Object(piece);
  return part.key === key && Number.isFinite(left) && Number.isFinite(top);
};

/** Whether the JSON text says where each of the parts was dropped, however crooked he is. */
export const isMascot = (text: string): boolean => {
  try {
    const pieces: unknown = JSON.parse(text);
    if (!Array.isArray(pieces) || pieces.length !== PUZZLE_PART_KEYS.length) return false;
    return PUZZLE_PART_KEYS.every((key, i) => isPlaced(pieces[i], key));
  } catch {
    return false;
  }
};
