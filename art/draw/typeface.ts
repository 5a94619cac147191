import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { FAMILIES, type Face } from '../fonts/families.ts';

/** All lengths are in font sizes. */
interface OpenFont {
  /** Nothing for a character that the font lacks. */
  widthOf(code: number): number | undefined;
  capitals: number;
}

const { resolve } = createRequire(import.meta.url);

const openFont = ({ from, fit }: Face): OpenFont => {
  const font = readFileSync(resolve(`@expo-google-fonts/${from}.ttf`));

  const findTable = (name: string): number => {
    for (let i = 0; i < font.readUInt16BE(4); i++) {
      const entry = 12 + i * 16;
      if (font.toString('latin1', entry, entry + 4) === name) return font.readUInt32BE(entry + 8);
    }
    throw new Error(`the font ${from} has no table "${name}"`);
  };

  /** The character map in its plain form, which covers every text of the game. */
  const findCharacterMap = (): number => {
    const cmap = findTable('cmap');
    for (let i = 0; i < font.readUInt16BE(cmap + 2); i++) {
      const start = cmap + font.readUInt32BE(cmap + 8 + i * 8);
      if (font.readUInt16BE(start) === 4) return start;
    }
    throw new Error(`the font ${from} has no plain character map`);
  };

  const map = findCharacterMap();
  const widths = findTable('hmtx');
  const widthCount = font.readUInt16BE(findTable('hhea') + 34);
  const em = fit?.em ?? font.readUInt16BE(findTable('head') + 18);

  /** The map holds runs of characters, as four lists: last, first, shift, and where glyphs are listed. */
  const glyphOf = (code: number): number => {
    const runs = font.readUInt16BE(map + 6) / 2;
    for (let i = 0; i < runs; i++) {
      if (font.readUInt16BE(map + 14 + i * 2) < code) continue;
      const first = font.readUInt16BE(map + 16 + (runs + i) * 2);
      if (first > code) return 0;
      const shift = font.readInt16BE(map + 16 + (2 * runs + i) * 2);
      const entry = map + 16 + (3 * runs + i) * 2;
      const offset = font.readUInt16BE(entry);
      if (offset === 0) return (code + shift) & 0xffff;
      const glyph = font.readUInt16BE(entry + offset + (code - first) * 2);
      return glyph && (glyph + shift) & 0xffff;
    }
    return 0;
  };

  return {
    widthOf(code) {
      const glyph = glyphOf(code);
      if (glyph === 0) return undefined;
      return font.readUInt16BE(widths + Math.min(glyph, widthCount - 1) * 4) / em;
    },
    capitals: font.readInt16BE(findTable('OS/2') + 88) / em,
  };
};

const opened = new Map<string, OpenFont>();

const fontOf = (face: Face): OpenFont => {
  const font = opened.get(face.from) ?? openFont(face);
  opened.set(face.from, font);
  return font;
};

export type Family = keyof typeof FAMILIES;

/** A family sets each character in the first of its fonts that has it. */
export const characterWidth = (family: Family, character: string): number => {
  const code = character.codePointAt(0) ?? 32;
  for (const face of FAMILIES[family]) {
    const width = fontOf(face).widthOf(code);
    if (width !== undefined) return width;
  }
  return 1;
};

/** From the middle of a line to the foot of its letters. */
export const baselineOf = (family: Family): number => fontOf(FAMILIES[family][0]).capitals / 2;
