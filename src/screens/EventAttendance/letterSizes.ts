import { SCREEN_WIDTH } from '../../kit/layout';

export const ENVELOPE_WIDTH = SCREEN_WIDTH > 768 ? 0.7 * SCREEN_WIDTH : SCREEN_WIDTH;
export const SHEET_WIDTH = 0.85 * ENVELOPE_WIDTH;
export const SHEET_HEIGHT = (SHEET_WIDTH * 752) / 851;
/** Three in a row, in nine tenths of the sheet. */
export const CELL = 0.3 * SHEET_WIDTH;
