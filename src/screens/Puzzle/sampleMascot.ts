import { PUZZLE_PARTS, type PuzzlePiecePosition } from './mascotParts';

/** In the pictures' pixels, from the head's upper left corner. */
const PLACES = [
  [269, 836],
  [0, 0],
  [256, 590],
  [700, 580],
  [156, 668],
  [786, 672],
  [462, 648],
  [288, 1036],
  [530, 1026],
  [146, 850],
  [676, 842],
  [386, -62],
];

/** Put together by a steady hand. */
export const sampleMascot = PUZZLE_PARTS.map(({ key }, i): PuzzlePiecePosition => {
  const [left = 0, top = 0] = PLACES[i] ?? [];
  return { key, left: 0.08 + 0.00029 * left, top: 0.24 + 0.00029 * top };
});
