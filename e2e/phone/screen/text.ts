/*
 * Estimates the room a text takes from its number of letters and its largest font size, without a
 * font.
 */
import type { Size } from '../../../src/platform/contract.ts';
import { piecesOf, type ViewNode } from './views.ts';

/** Of a letter, in shares of the text's size. No test looks closer. */
const LETTER = { width: 0.5, height: 1.2 };
const USUAL = 14;

export const measureText = (node: ViewNode, room: number): Size => {
  const pieces = piecesOf(node);
  const size = Math.max(...pieces.map(({ style }) => style.fontSize ?? USUAL));
  const text = pieces.map((piece) => piece.text).join('');
  const widths = text.split('\n').map((line) => line.length * LETTER.width * size);
  // An empty line still counts as one. Ten letters of size 14 are 70 wide, and take two lines in a
  // room of 50.
  const lines = widths.reduce((sum, width) => sum + Math.max(1, Math.ceil(width / room)), 0);
  return { width: Math.min(room, Math.max(...widths)), height: lines * LETTER.height * size };
};
