import type { PUZZLE_PART_KEYS } from '../../api/enums';
import type { ImageAssets } from '../../kit/ImageAssets';
import { SCREEN_HEIGHT } from '../../kit/layout';
import type { Point } from '../../platform/contract';

export type PartKey = (typeof PUZZLE_PART_KEYS)[number];

interface PuzzlePart {
  key: PartKey;
  image: keyof typeof ImageAssets;
  /** Of the picture, in its pixels. */
  width: number;
  height: number;
  /** The higher one lies on top. */
  layer: number;
}

/** The mascot, in the order in which he is put together. "Left" is on the left of the stage. */
export const PUZZLE_PARTS = [
  { key: 'body', image: 'puzzleBody', width: 489, height: 276, layer: 100 },
  { key: 'head', image: 'puzzleHead', width: 1027, height: 944, layer: 101 },
  { key: 'left_eye', image: 'puzzleLeftEye', width: 63, height: 75, layer: 111 },
  { key: 'right_eye', image: 'puzzleRightEye', width: 65, height: 80, layer: 110 },
  { key: 'left_cheek', image: 'puzzleLeftCheek', width: 82, height: 74, layer: 109 },
  { key: 'right_cheek', image: 'puzzleRightCheek', width: 82, height: 74, layer: 108 },
  { key: 'mouth', image: 'puzzleMouth', width: 94, height: 67, layer: 120 },
  { key: 'left_foot', image: 'puzzleLeftFoot', width: 213, height: 177, layer: 106 },
  { key: 'right_foot', image: 'puzzleRightFoot', width: 210, height: 179, layer: 105 },
  { key: 'left_hand', image: 'puzzleLeftHand', width: 208, height: 252, layer: 104 },
  { key: 'right_hand', image: 'puzzleRightHand', width: 193, height: 263, layer: 103 },
  { key: 'hat', image: 'puzzleHat', width: 252, height: 349, layer: 102 },
] as const satisfies readonly PuzzlePart[];

/** Where a part was dropped: its upper left corner, in stage heights. */
export interface PuzzlePiecePosition {
  key: PartKey;
  left: number;
  top: number;
}

/** Of a picture's pixel. */
export const PART_SCALE = 0.00029 * SCREEN_HEIGHT;

interface Anchor {
  key: PartKey;
  /** Where the middle of this part comes to lie. */
  at: Point;
  /** 1 as he was put together. */
  scale?: number;
}

/**
 * The mascot just as he was put together: where each part lies in layout units, the lowest first. With an
 * `anchor` all of them move together, so that he hangs on this part.
 */
export const placeParts = (positions: readonly PuzzlePiecePosition[], anchor?: Anchor) => {
  const scale = anchor?.scale ?? 1;
  const placed = PUZZLE_PARTS.flatMap((part) => {
    const position = positions.find(({ key }) => key === part.key);
    if (!position) return [];
    return {
      part,
      left: position.left * SCREEN_HEIGHT * scale,
      top: position.top * SCREEN_HEIGHT * scale,
      width: part.width * PART_SCALE * scale,
      height: part.height * PART_SCALE * scale,
    };
  });
  const held = placed.find(({ part }) => part.key === anchor?.key);
  const x = anchor && held ? anchor.at.x - held.left - held.width / 2 : 0;
  const y = anchor && held ? anchor.at.y - held.top - held.height / 2 : 0;
  return placed
    .map((place) => ({ ...place, left: place.left + x, top: place.top + y }))
    .sort((a, b) => a.part.layer - b.part.layer);
};

export type PlacedPart = ReturnType<typeof placeParts>[number];
