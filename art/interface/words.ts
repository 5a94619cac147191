// Pictures with words in them, from a text and a template: titles, help lines, buttons.
import {
  all,
  at,
  deep,
  type Family,
  fade,
  fitSize,
  flat,
  heart,
  type Label,
  label,
  light,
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
import { lettering } from './help-text.ts';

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
  const size = fitSize(text, height * 0.4, room, family);
  const words = textWidth(text, size, family);
  const left = (width - words - sign - gap) / 2;
  const middle = height * 0.44;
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
      label(text, left + sign + gap, middle + 2.2 * unit, {
        ...style,
        color: enabled ? deep(paint, 0.62) : '#8d8080',
        outline: enabled ? deep(paint, 0.62) : '#8d8080',
      }),
      label(text, left + sign + gap, middle, {
        ...style,
        color: enabled ? '#ffffff' : '#f4eeee',
        outlineWidth: 0,
      }),
    ),
  };
};

const TITLE_COLORS = ['#ff6f97', '#ff9a4d'];

/** Big letters on a soft cloud of their own outline, with sparks in the corners. */
const title = ({ width, height, color }: WordPicture, text: string, family?: Family): Picture => {
  const lines = text.split('\n');
  const pitch = (height * 0.8) / Math.max(lines.length, 1.3);
  const sizes = lines.map((line) => fitSize(line, pitch * 0.96, width * 0.84, family));
  const size = Math.min(...sizes) * 1.06;
  const tone = color ? COLORS[color] : undefined;
  const each = (
    draw: (line: string, x: number, y: number, size: number, i: number) => Mark,
  ): Mark =>
    lines
      .map((line, i) =>
        draw(
          line,
          width / 2,
          height * 0.485 + (i - (lines.length - 1) / 2) * pitch,
          Math.min(size, sizes[i] ?? size),
          i,
        ),
      )
      .join('');
  const layer = (look: (size: number, i: number) => Label, dy = 0): Mark =>
    each((line, x, y, fit, i) => label(line, x, y + dy * fit, { ...look(fit, i), family }));
  const paintOf = (i: number) => tone ?? TITLE_COLORS[i % 2] ?? UI.strawberry;
  const spark = (x: number, y: number, reach: number, paint: string) =>
    flat(star(width * x, height * y, reach * pitch, 4, 0.34), paint, '#ffffff', pitch * 0.03);
  return {
    width,
    height,
    marks: all(
      spark(0.05, 0.2, 0.16, '#ffd34d'),
      spark(0.95, 0.76, 0.19, '#ffd34d'),
      spark(0.93, 0.14, 0.11, '#ffffff'),
      flat(
        heart(width * 0.06, height * 0.82, pitch * 0.09),
        UI.strawberry,
        '#ffffff',
        pitch * 0.03,
      ),
      at(
        0,
        0,
        { opacity: 0.3 },
        layer(
          (fit) => ({ size: fit, color: '#7a2f4a', outline: '#7a2f4a', outlineWidth: fit * 0.2 }),
          0.1,
        ),
      ),
      layer((fit, i) => ({
        size: fit,
        color: '#ffffff',
        outline: deep(paintOf(i), 0.55),
        outlineWidth: fit * 0.2,
      })),
      layer((fit) => ({
        size: fit,
        color: '#ffffff',
        outline: '#ffffff',
        outlineWidth: fit * 0.145,
      })),
      layer((fit, i) => ({
        size: fit,
        color: fade([light(paintOf(i), 0.12), deep(paintOf(i), 0.14)]),
      })),
    ),
  };
};

export const wordPicture = (record: WordPicture, text: string, family?: Family): Picture => {
  const { look, width, height, arrows } = record;
  if (look === 'title') return title(record, text, family);
  if (look === 'button') return labelled(record, text, family);
  return lettering(text, width, height, { arrows, family });
};
