// What lies over a live show: its badge, the phone that takes photos, corner marks, and the frame of the finished photo.
import {
  all,
  at,
  box,
  deep,
  fade,
  flat,
  heart,
  label,
  light,
  type Mark,
  oval,
  type Path,
  type Picture,
  solid,
  square,
  wire,
} from '../draw/index.ts';
import { UI } from './colors.ts';
import { cutOut } from './features.ts';

/** 1:1. */
export const liveBadge = (): Picture =>
  cutOut(
    solid(box(14, 52, 172, 96, 34), UI.live, { depth: 7, line: 0 }),
    flat(oval(46, 100, 13), '#ffffff'),
    label('LIVE', 118, 101, { size: 62, color: '#ffffff', maxWidth: 106 }),
  );

/** 166:143: a phone that peeps in from the left edge. */
export const peepingPhone = (): Picture => ({
  width: 332,
  height: 286,
  marks: all(
    at(
      128,
      146,
      { rotate: 7 },
      solid(box(-190, -116, 330, 232, 44), '#ffb3c6', { depth: 10, line: 9 }),
      solid(box(-190, -90, 286, 180, 24), '#dff3ff', {
        depth: 0,
        line: 7,
        lineColor: deep('#ffb3c6', 0.6),
      }),
      flat(oval(-18, 0, 58), '#ffffff', UI.strawberry, 12),
      flat(oval(-18, 0, 38), UI.strawberry),
      flat(heart(-18, 2, 19), '#ffffff'),
      flat(oval(118, 0, 9), deep('#ffb3c6', 0.5)),
    ),
    wire('M286 66L312 50M296 110L326 104', '#ffd34d', 12),
  ),
});

/** A corner of the picture that the camera sees, 1:1; `turn` in quarters, the first is the upper left. */
export const lensCorner = (quarters: number): Picture => {
  const d = 'M-56 56V-20Q-56 -56 -20 -56H56';
  return {
    ...square(140),
    marks: at(
      70,
      70,
      { rotate: quarters * 90 },
      wire(d, '#6b3a52', 27, 0.35),
      wire(d, '#ffffff', 18),
    ),
  };
};

/** A field to type into, on paper. */
export const blankField = (width: number, height: number): Picture => ({
  width,
  height,
  marks: all(
    flat(box(4, 4, width - 8, height - 8, height * 0.32), '#fffdf8', '#c9b3ee', 7),
    wire(`M${height * 0.4} 14H${width - height * 0.4}`, '#e9dff7', 7),
  ),
});

const PHONE = { width: 1775, height: 1000 };

/** 1775:1000, clear but for a phone in its middle: the photo shows through, 31 % wide, from 5 to 96 % of the height. */
export const photoPhone = (color = '#ffb3c6', extras: Mark = ''): Picture => {
  const { width, height } = PHONE;
  const [w, h] = [width * 0.354, height - 8];
  const [x, y] = [(width - w) / 2, 4];
  const outer: Path = box(x, y, w, h, 74);
  const pane: Path = box(
    (width - width * 0.31) / 2,
    height * 0.05,
    width * 0.31,
    height * 0.91,
    34,
  );
  return {
    ...PHONE,
    marks: all(
      `<path fill-rule="evenodd" d="${outer}${pane}" fill="${fade([light(color, 0.35), color])}"/>`,
      wire(outer, deep(color, 0.6), 9),
      wire(pane, deep(color, 0.6), 7),
      flat(box(width / 2 - 62, 22, 124, 12, 6), deep(color, 0.45)),
      flat(oval(width / 2, height - 20, 12), '#ffffff', deep(color, 0.4), 4),
      extras,
    ),
  };
};
