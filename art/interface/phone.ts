// The streamer's phone: the frame round a page, and the little phone that rings.
import {
  all,
  at,
  box,
  deep,
  flat,
  heart,
  light,
  type Mark,
  type Path,
  type Picture,
  solid,
  star,
  wire,
} from '../draw/index.ts';
import { cutOut } from './features.ts';

const SHELL = '#ffb3c6';

/** 1000:1775, clear inside: the page lies behind it, 90 % wide and 91 % high, 5 % from the top. */
export const phoneFrame = (color = SHELL): Picture => {
  const [width, height] = [1000, 1775];
  const outer = box(10, 10, width - 20, height - 20, 120);
  // A little smaller than the page, whose corners it hides.
  const pane = box(53, 92, width - 106, height * 0.91 - 7, 46);
  const hole = (d: Path) => d + pane;
  const line = deep(color, 0.6);
  const shell = (paint: string, opacity = 1): Mark =>
    `<path fill-rule="evenodd" fill="${paint}" fill-opacity="${opacity}" d="${hole(outer)}"/>`;
  return {
    width,
    height,
    marks: all(
      shell(color),
      wire(box(30, 30, width - 60, height - 60, 104), light(color, 0.6), 14, 0.8),
      wire(outer, line, 14),
      wire(pane, line, 10),
      flat(box(400, 46, 200, 20, 10), deep(color, 0.45)),
      flat(heart(650, 55, 12), '#ffffff'),
      flat(box(420, height - 46, 160, 14, 7), '#ffffff', undefined, 0, 0.9),
    ),
  };
};

/** A phone that rings, 1:1. */
export const ringingPhone = (): Picture =>
  cutOut(
    at(
      100,
      102,
      { rotate: -13 },
      solid(box(-42, -72, 84, 144, 20), '#ff7fa6', { depth: 6, line: 0 }),
      flat(box(-33, -56, 66, 108, 9), '#fff8ec'),
      solid(
        'M-14 -8C-30 -20 -14 -40 -4 -28L2 -18Q4 -12 -2 -8Q2 6 16 10Q20 4 26 7L34 14C44 26 22 40 10 30C-4 22 -12 8 -14 -8Z',
        '#62cfb6',
        { depth: 3, line: 3 },
      ),
      flat(box(-12, -66, 24, 5, 2.5), '#ffffff'),
      flat(star(-14, 40, 6) + star(4, 40, 6) + star(22, 40, 6), '#ffc247'),
    ),
    wire('M28 60Q14 84 22 110M172 92Q184 116 174 140', '#ffc247', 9),
  );
