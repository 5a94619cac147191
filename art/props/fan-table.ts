// The signing hour: table, clock, gifts, the guest of honour, the photo.

import { mascotPortrait } from '../cast/crowd/avatars.ts';
import { type Fan, fanFigure, MOODS } from '../cast/crowd/fans.ts';
import * as eye from '../cast/faces/eyes.ts';
import { spark } from '../cast/faces/marks.ts';
import * as mouth from '../cast/faces/mouths.ts';
import { ARM } from '../cast/people/arms.ts';
import { WARDROBE } from '../cast/people/wardrobe.ts';
import { wave } from '../cast/shapes.ts';
import {
  all,
  at,
  box,
  dashed,
  deep,
  fade,
  flat,
  gingham,
  heart,
  inside,
  light,
  oval,
  type Picture,
  piece,
  pierced,
  place,
  scallops,
  solid,
  square,
  star,
  tidy,
  tiles,
  times,
  wire,
} from '../draw/index.ts';
import { UI } from '../interface/colors.ts';
import { cutOut } from '../interface/features.ts';
import { candyLetters } from '../interface/help-text.ts';
import { moneyHeap } from '../interface/treasure.ts';
import { giftBox } from './gift-box.ts';

/** 2:1. */
export const signingTable = (): Picture => {
  const [width, height] = [1200, 600];
  const cloth = '#ff9db5';
  // Painted from the cloth up: colour, checks, folds, then the frill and the table top over their
  // upper ends. The shapes run past the canvas on both sides, so their ends stay out of sight. The
  // five ornaments alternate, hearts for even numbers and stars for odd.
  return {
    width,
    height,
    marks: all(
      flat(box(-10, 60, width + 20, height), fade([light(cloth, 0.25), cloth])),
      flat(box(-10, 60, width + 20, height), gingham(80, '#ffffff', 0.2)),
      times(9, (i) => wire(`M${70 + i * 134} 170V${height}`, deep(cloth, 0.25), 7, 0.3)),
      solid(scallops(-10, 70, width + 20, 66, 14, 0.5), '#fffaf4', { depth: 8, line: 7 }),
      solid(box(-20, 10, width + 40, 84, 30), '#fffdf8', { depth: 8, line: 8 }),
      times(5, (i) =>
        flat(
          i % 2 ? star(200 + i * 200, 330, 46) : heart(200 + i * 200, 326, 42),
          '#ffffff',
          undefined,
          0,
          0.75,
        ),
      ),
    ),
  };
};

/** 512:91, a row of things that lie ready. */
export const signingThings = (): Picture => ({
  width: 1024,
  height: 182,
  marks: [
    'bouquet',
    'fountain-pen',
    'love-letter',
    'teacup-without-handle',
    'cookie',
    'teddy-bear',
    'crayon',
  ]
    .map((name, i) => piece(name, 84 + i * 143, 100, 116, (i % 3) * 6 - 6))
    .join(''),
});

/** 2:1, blank. */
export const fanBubble = (): Picture => ({
  width: 800,
  height: 400,
  marks: solid(
    'M90 20H710Q780 20 780 90V236Q780 306 710 306H440L400 384L360 306H90Q20 306 20 236V90Q20 20 90 20Z',
    '#ffffff',
    { depth: 11, line: 10, lineColor: '#ff9db5' },
  ),
});

/** One word to call out, on any canvas. */
export const shout = (text: string, width: number, height: number, color: string): Picture => {
  // A line break in the text starts a new row. An empty text still gives one row of length 0; the
  // division by it below yields Infinity, and the height alone then sets the size.
  const lines = text.split('\n');
  // The smaller of two limits wins: 62 % of the height shared among the rows, and the width shared
  // among the letters of the longest row. On 800 by 400, two rows of at most five letters get
  // min(124, 248) = 124, while one row of twenty letters gets 62.
  const size = Math.min(
    (height * 0.62) / lines.length,
    (width * 1.55) / Math.max(...lines.map((line) => line.length)),
  );
  // Odd stars go near the top and even ones near the bottom; the remainder keeps them below 96 %
  // of the width. The rows are spread evenly about 49 % of the height, so two rows sit 0.525 of
  // the size above and below it.
  return {
    width,
    height,
    marks: all(
      times(6, (i) =>
        flat(
          star(
            width * (0.1 + ((i * 0.37) % 0.86)),
            height * (i % 2 ? 0.12 : 0.88),
            height * 0.06,
            4,
            0.32,
          ),
          '#ffd34d',
          '#ffffff',
          height * 0.012,
        ),
      ),
      candyLetters(
        lines.map((line, i) => ({
          text: line,
          x: width / 2,
          y: height * 0.49 + (i - (lines.length - 1) / 2) * size * 1.05,
          size,
          color,
        })),
      ),
    ),
  };
};

/** Hops over the sign that is asked for, 1:1. */
export const hopArrow = (t: number): Picture => ({
  ...square(160),
  marks: at(
    80,
    64 + 18 * wave(t),
    {},
    flat('M-30 -48H30V0H54L0 52L-54 0H-30Z', UI.strawberry, '#ffffff', 12),
  ),
});

/**
 * The same cross is drawn twice, the wide white one first. The red one is 15 narrower, which
 * leaves a white rim of 7.5 on each side; the other way round the red would be hidden.
 */
export const wrongMark = (): Picture => ({
  ...square(120),
  marks: all(
    wire('M32 32L88 88M88 32L32 88', '#ffffff', 34),
    wire('M32 32L88 88M88 32L32 88', '#ff4a5e', 19),
  ),
});

/** A clock that runs out: `left` is what remains, from 1 to 0. */
export const drainingClock = (left: number): Picture => {
  // At a full turn the arc would end where it starts, and SVG leaves out an arc between two equal
  // points. The cap holds the end just short of that, so a full clock still shows its disc.
  const turn = 2 * Math.PI * Math.min(left, 0.9999);
  // The angle runs clockwise from twelve, hence sine for x and minus cosine for y, as y grows
  // downward. A quarter left gives the point 156, 112, at three o'clock.
  const [x, y] = [100 + Math.sin(turn) * 56, 112 - Math.cos(turn) * 56];
  // The limits belong to the lower colour: exactly 0.6 is already yellow and exactly 0.3 already
  // red.
  const color = left > 0.6 ? '#62cfb6' : left > 0.3 ? '#ffc247' : '#ff5d6e';
  // Past half, the arc needs SVG's large-arc flag, or the short way round would be drawn: 0.75
  // ends at 44, 112 with flag 1. At 0 or below there is no slice. The ticks and the hub are
  // painted after it and stay visible.
  return cutOut(
    solid(box(84, 10, 32, 26, 9), '#b9a4f5', { depth: 3, line: 0 }),
    solid(oval(100, 112, 76), '#fffdf8', { depth: 6, line: 0 }),
    left > 0
      ? flat(`M100 112V56A56 56 0 ${left > 0.5 ? 1 : 0} 1 ${tidy(x)} ${tidy(y)}Z`, color)
      : '',
    wire(oval(100, 112, 60), '#e9d9e6', 5),
    times(12, (i) => at(100, 112, { rotate: i * 30 }, flat(box(-2.5, -66, 5, 10, 2), '#7d6f9a'))),
    flat(oval(100, 112, 9), '#7d6f9a'),
  );
};

/**
 * The inner shift brings the point 186, 96 of the gift box to the origin, and the outer step
 * shrinks the box about that point and sets it at 100, 106. If giftBox changes its canvas, the
 * shift has to follow.
 */
export const smallGift = (): Picture =>
  cutOut(at(100, 106, { scale: 0.46 }, at(-186, -96, {}, giftBox('#b9a4f5', '#ffd45e').marks)));

/**
 * The sparkles come first so that the box hides their lower part. The lid turns about 46, 74, near
 * its left end, so its right end rises by about 34 and the box looks open.
 */
export const openGift = (): Picture =>
  cutOut(
    piece('sparkles', 100, 48, 84),
    solid(box(36, 96, 128, 84, 12), '#b9a4f5', { depth: 7, line: 0 }),
    flat(box(90, 96, 20, 84), '#ffd45e'),
    at(
      46,
      74,
      { rotate: -22 },
      solid(box(-34, -14, 124, 28, 9), light('#b9a4f5', 0.2), { depth: 5, line: 0 }),
    ),
    flat(heart(100, 140, 17), '#ffffff'),
  );

export const honourGift = (): Picture => cutOut(place(moneyHeap(3), 10, 10, 180));

/** 40:11, with room for a number. */
export const guestCounter = (): Picture => ({
  width: 480,
  height: 132,
  marks: solid(box(8, 10, 464, 112, 56), '#fffdf8', { depth: 7, line: 9, lineColor: '#ff8fab' }),
});

/**
 * The portrait is clipped to the circle, but the ring is drawn outside the clip. Within it, the
 * outer half of the ring's width would be cut away.
 */
export const guestSign = (): Picture =>
  cutOut(
    inside(
      oval(100, 100, 84),
      flat(oval(100, 100, 84), '#ffe3ea'),
      at(100 - 100, 12, { scale: 0.78 }, mascotPortrait.portrait),
    ),
    wire(oval(100, 100, 84), '#ff8fab', 9),
  );

/**
 * One description for all moods, so that the guest looks the same in each. The spread copies the
 * party outfit before replacing its arms, which leaves the shared wardrobe entry as it was.
 */
const GUEST: Fan = {
  outfit: { ...WARDROBE.party, arms: [ARM.together] },
  legs: { kind: 'skirt', cloth: '#a783e0', shoe: '#ffd452' },
  iris: '#8f6fd0',
};

/** The guest of honour, 1:1: waiting, delighted, cross, looking away. */
export const guestOfHonour = (mood: 'waiting' | 'happy' | 'cross' | 'away'): Picture => {
  if (mood === 'happy') return fanFigure(GUEST, MOODS.good);
  if (mood === 'waiting') return fanFigure(GUEST, MOODS.waiting);
  const cross = mood === 'cross';
  // Only cross and away get this far. Cross has half-lidded eyes, a wavy mouth and slanted brows;
  // away has shut eyes, a smirk, level brows and a spark. The iris is passed again here because
  // these open eyes are made by hand.
  return fanFigure(GUEST, () => ({
    face: {
      eyes: cross ? eye.open({ iris: GUEST.iris, lid: 0.6 }) : eye.shut,
      mouth: cross ? mouth.wavy(2) : mouth.smirk(),
      brows: { worry: cross ? -12 : 0 },
      extra: cross ? '' : spark(520, 240, 24),
    },
    arms: [ARM.together],
  }));
};

/** 344:505: window 78 % wide and 70 % high, 12 % from the top; a strip for name, date and signature below. */
export const signedPhoto = (): Picture => {
  const [width, height] = [688, 1010];
  const outer = box(6, 6, width - 12, height - 12, 40);
  // In numbers the window runs from 75.68 to 612.32 across and from 121.2 to 828.2 down. The
  // dotted line at 909 and the heart beside it lie below it, on the strip.
  const hole = box(width * 0.11, height * 0.12, width * 0.78, height * 0.7, 18);
  // `outer + hole` is one path with two outlines, and only the part between them is painted. Paper
  // and pattern both need it, or one of them would cover the photo behind the window.
  return {
    width,
    height,
    marks: all(
      pierced(outer + hole, fade(['#fffdf8', '#ffeef2'])),
      pierced(outer + hole, tiles(60, 60, flat(heart(15, 17, 5) + heart(45, 47, 5), '#ffd3de'))),
      wire(outer, deep('#ff9db5', 0.3), 8),
      wire(hole, '#ff9db5', 8),
      dashed(`M${width * 0.11} ${height * 0.9}H${width * 0.62}`, '#f3a9ba', 5, '2 12'),
      flat(heart(width * 0.86, height * 0.905, 26), UI.strawberry, '#ffffff', 7),
      flat(star(width * 0.5, height * 0.062, 24), '#ffd34d', '#ffffff', 6),
      flat(
        star(width * 0.4, height * 0.066, 15) + star(width * 0.6, height * 0.066, 15),
        '#ffd34d',
        '#ffffff',
        5,
      ),
    ),
  };
};

/**
 * Heart and star sit half a tile apart both ways, so the repeat reads as staggered rows. 800 is
 * not a multiple of 120, and the last row is cut at the bottom.
 */
export const photoGround = (): Picture => ({
  width: 600,
  height: 800,
  marks: all(
    flat(box(0, 0, 600, 800), fade(['#ffe0f0', '#d9d0ff'])),
    flat(
      box(0, 0, 600, 800),
      tiles(120, 120, flat(heart(30, 32, 11) + star(90, 92, 12), '#ffffff', undefined, 0, 0.7)),
    ),
  ),
});

/** A signature writes itself, 7:5. `t` runs through one loop. */
export const signature = (t: number): Picture => {
  // Each S takes its first control point by mirroring the one before, which keeps the stroke
  // smooth. Moving one point therefore also bends the next piece.
  const path =
    'M90 250C120 110 200 110 176 210S110 320 170 250S260 150 262 226S300 270 330 210S392 170 384 232S440 262 470 196S560 170 600 214';
  // A fixed number, not measured from the path. If the path is redrawn longer than this, its end
  // stays unwritten; if much shorter, the writing stops well before the heart appears.
  const length = 1150;
  // The writing takes the first four fifths of the loop: t 0.4 gives 575, and from 0.8 on the
  // whole length stands.
  const drawn = Math.min(1, t * 1.25) * length;
  // One growing dash reveals the line, and the gap of 3000 keeps a second dash from starting on
  // it. The heart waits until t is past 0.8, when the last stroke is done.
  return {
    width: 700,
    height: 500,
    marks: all(
      `<path d="${path}" fill="none" stroke="#ff5d86" stroke-width="17" stroke-linecap="round" stroke-linejoin="round" stroke-dasharray="${tidy(drawn)} 3000"/>`,
      t > 0.8 ? flat(heart(610, 330, 40), '#ff5d86') : '',
    ),
  };
};
