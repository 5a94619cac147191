import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';

export const HoleHeight = 0.05 * SCREEN_HEIGHT;
export const HoleWidth = (HoleHeight * 410) / 177;

/** Whoever looks out of a hole fills a square as wide as it. */
export const Mole_Game_Character_Width = HoleWidth;
export const Mole_Game_Character_Height = HoleWidth;

/** A hole with room for who looks out of it, which hides them until they do. */
export const BOX = { width: HoleWidth, height: HoleHeight + Mole_Game_Character_Height };

export const COUNT_OF_HOLES = 8;

/** Left, right and middle by turns; the middle ones stand lower. */
export const COLUMNS = ['left', 'right', 'center'] as const;
const MIDDLE = 2;

/** The centre of a hole with its room. */
export const placeOfHole = (idx: number) => {
  const column = idx % 3;
  const row = Math.floor(idx / 3);
  return {
    x: ([0.2, 0.8, 0.5][column] ?? 0) * SCREEN_WIDTH,
    y: (0.33 + 0.2 * row + (column === MIDDLE ? 0.1 : 0)) * SCREEN_HEIGHT,
  };
};
