// Pictures with words in them, from a text and a template: titles, help lines, buttons.
import {
  all,
  at,
  deep,
  type Family,
  fitBox,
  flat,
  heart,
  label,
  type Mark,
  oval,
  type Picture,
  place,
  star,
  textWidth,
  wire,
} from '../draw/index.ts';
import { skewerIcon } from '../foods/fruit-skewer.ts';
import type { WordPicture } from '../pictures/word-list.ts';
import { adBadge } from './badge.ts';
import { button } from './button.ts';
import { UI } from './colors.ts';
import { candyLetters, type Line, lettering } from './help-text.ts';

const COLORS: Record<NonNullable<WordPicture['color']>, string> = {
  pink: UI.pink,
  red: UI.strawberry,
  green: '#4fc77a',
  blue: '#5c93ff',
  purple: '#a585ee',
  gray: UI.strawberry,
};

/** A sign of 100 units around 0, 0. */
const SIGNS: Record<NonNullable<WordPicture['icon']>, () => Mark> = {
  skewer: () => place(skewerIcon(), -56, -56, 112),
  live: () =>
    at(
      -6,
      0,
      { scale: 0.82 },
      flat(oval(0, 0, 34), '#ffffff'),
      flat(oval(0, 0, 25), UI.live),
      wire('M-42 -28A50 50 0 0 0 -42 28M42 -28A50 50 0 0 1 42 28', '#ffffff', 9),
    ),
  ad: () => place(adBadge(), -46, -43, 92),
  bell: () =>
    all(
      flat(
        'M-34 22C-22 10 -30 -34 0 -38C30 -34 22 10 34 22Q36 30 26 30H-26Q-36 30 -34 22Z',
        '#ffffff',
      ),
      flat(oval(0, -40, 7), '#ffffff'),
      flat('M-12 35H12Q10 47 0 47T-12 35Z', '#ffffff'),
    ),
};

const labelled = (
  { width, height, color = 'pink', icon }: WordPicture,
  text: string,
  family?: Family,
): Picture => {
  const enabled = color !== 'gray';
  const paint = COLORS[color];
  // A button as high as it is wide is a soft tile; the others are pills.
  const face = button(width, height, {
    color: paint,
    stripes: true,
    state: enabled ? 'active' : 'inactive',
    round: width / height < 1.5 ? 0.34 : 0.5,
  });
  const unit = height / 100;
  const sign = icon ? height * 0.5 : 0;
  const gap = icon ? height * 0.05 : 0;
  const room = width - height * 0.36 - sign - gap;
  const fit = fitBox(text, room, height * 0.4, family);
  const size = Math.min(fit.size, height * 0.4);
  const words = textWidth(text, size, family);
  const left = (width - words - sign - gap) / 2;
  const middle = height * 0.44;
  const line = middle + (fit.lift * size) / fit.size;
  const style = { size, family, align: 'start', outlineWidth: size * 0.1 } as const;
  return {
    ...face,
    marks: all(
      face.marks,
      icon
        ? at(
            left + sign / 2,
            middle,
            { scale: sign / 100, opacity: enabled ? 1 : 0.6 },
            SIGNS[icon](),
          )
        : '',
      label(text, left + sign + gap, line + 2.2 * unit, {
        ...style,
        color: enabled ? deep(paint, 0.62) : '#8d8080',
        outline: enabled ? deep(paint, 0.62) : '#8d8080',
      }),
      label(text, left + sign + gap, line, {
        ...style,
        color: enabled ? '#ffffff' : '#f4eeee',
        outlineWidth: 0,
      }),
    ),
  };
};

const TITLE_COLORS = ['#ff6f97', '#ff9a4d'];

/** Big lines of letters, with sparks in the corners. */
const title = ({ width, height, color }: WordPicture, text: string, family?: Family): Picture => {
  const words = text.split('\n');
  const pitch = (height * 0.84) / Math.max(words.length, 1.25);
  const fits = words.map((line) => fitBox(line, width * 0.84, pitch * 0.8, family));
  const largest = Math.min(...fits.map(({ size }) => size)) * 1.08;
  const lines = fits.map((fit, i): Line => {
    const size = Math.min(fit.size, largest);
    const middle = height * 0.485 + (i - (words.length - 1) / 2) * pitch;
    const paint = color ? COLORS[color] : (TITLE_COLORS[i % 2] ?? UI.strawberry);
    return {
      text: words[i] ?? '',
      x: width / 2,
      y: middle + (fit.lift * size) / fit.size,
      size,
      color: paint,
    };
  });
  const spark = (x: number, y: number, reach: number, paint: string) =>
    flat(star(width * x, height * y, reach * pitch, 4, 0.34), paint, '#ffffff', pitch * 0.03);
  const love = heart(width * 0.06, height * 0.82, pitch * 0.09);
  return {
    width,
    height,
    marks: all(
      spark(0.05, 0.2, 0.16, '#ffd34d'),
      spark(0.95, 0.76, 0.19, '#ffd34d'),
      spark(0.93, 0.14, 0.11, '#ffffff'),
      flat(love, UI.strawberry, '#ffffff', pitch * 0.03),
      candyLetters(lines, family),
    ),
  };
};

export const wordPicture = (record: WordPicture, text: string, family?: Family): Picture => {
  const { look, width, height, arrows } = record;
  if (look === 'title') return title(record, text, family);
  if (look === 'button') return labelled(record, text, family);
  return lettering(text, width, height, { arrows, family });
};
