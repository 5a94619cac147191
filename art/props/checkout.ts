// The shop's till, from back to front: display, counter, scanner, card reader, and the clerk's cat. Clear windows let the game show what lies behind.
import { critter } from '../cast/critters/critter.ts';
import { PETS } from '../cast/critters/species.ts';
import * as eye from '../cast/faces/eyes.ts';
import { sway, wave } from '../cast/shapes.ts';
import {
  all,
  at,
  blur,
  box,
  deep,
  fade,
  flat,
  glow,
  heart,
  inside,
  light,
  type Mark,
  nth,
  oval,
  type Path,
  type Picture,
  place,
  solid,
  star,
  times,
  wire,
} from '../draw/index.ts';
import { moneyIcon } from '../interface/currency.ts';

const MINT = '#8fdcc8';
const PINK = '#ff9db5';
const CREAM = '#fff6ea';

/** A solid shape with a hole, which stays clear. */
const framed = (outer: Path, hole: Path, color: string, line: number): Mark =>
  all(
    blur(
      line * 0.8,
      at(
        0,
        line,
        {},
        `<path fill-rule="evenodd" d="${outer}${hole}" fill="#5a2e45" fill-opacity=".3"/>`,
      ),
    ),
    `<path fill-rule="evenodd" d="${outer}${hole}" fill="${fade([light(color, 0.35), color, deep(color, 0.12)], 70)}"/>`,
    wire(outer, deep(color, 0.65), line),
    wire(hole, deep(color, 0.65), line),
  );

const keys = (x: number, y: number, columns: number, rows: number, size: number): Mark =>
  times(columns * rows, (i) => {
    const color = nth(
      ['#ffffff', '#ffd36b', '#ff9db5', '#a9d6ff'],
      (i * 3 + Math.floor(i / columns)) % 4,
    );
    return solid(
      box(
        x + (i % columns) * size * 1.3,
        y + Math.floor(i / columns) * size * 1.12,
        size,
        size * 0.82,
        size * 0.28,
      ),
      color,
      {
        depth: size * 0.07,
        line: size * 0.08,
        lineColor: deep(color, 0.45),
      },
    );
  });

/** 1047:1309. The display shows through from 15 to 75 % of the height. */
export const tillDisplay = (): Picture => {
  const [width, height] = [1047, 1309];
  const pane = box(136, height * 0.155, width - 272, height * 0.59, 46);
  return {
    width,
    height,
    marks: all(
      framed(box(50, 74, width - 100, height - 120, 120), pane, MINT, 16),
      wire(box(78, 102, width - 156, height - 176, 98), '#ffffff', 13, 0.6),
      solid(box(300, 14, width - 600, 120, 56), PINK, { depth: 13, line: 15 }),
      times(5, (i) =>
        flat(i % 2 ? star(400 + i * 62, 74, 25) : heart(400 + i * 62, 72, 20), '#ffffff'),
      ),
      keys(180, height * 0.79, 4, 2, 84),
      solid(box(650, height * 0.785, 210, 170, 30), CREAM, {
        depth: 9,
        line: 12,
        lineColor: deep(MINT, 0.65),
      }),
      flat(box(676, height * 0.8, 158, 16, 8), deep(MINT, 0.6)),
      flat(
        'M690 1056H820V1170L804 1156L788 1170L772 1156L756 1170L740 1156L724 1170L708 1156L690 1170Z',
        '#ffffff',
        '#d9c9c9',
        6,
      ),
      wire('M710 1082H800M710 1106H780', '#d9c9d4', 8),
    ),
  };
};

/** 266:179. */
export const checkoutCounter = (): Picture => {
  const [width, height] = [798, 537];
  const wood = '#f2be8b';
  return {
    width,
    height,
    marks: all(
      solid(box(26, 110, width - 52, height - 124, 36), '#ffd9c0', { depth: 13, line: 11 }),
      times(3, (i) =>
        solid(box(66 + i * 228, 236, 208, 220, 30), light('#ffd9c0', 0.35), { depth: 7, line: 7 }),
      ),
      times(3, (i) => flat(heart(170 + i * 228, 346, 34), PINK, '#ffffff', 9)),
      solid(box(10, 34, width - 20, 128, 44), wood, { depth: 12, line: 12 }),
      flat(box(150, 52, width - 300, 74, 30), '#6f6a86'),
      times(9, (i) => wire(`M${182 + i * 54} 56l-18 66`, '#8b86a2', 9)),
      wire('M46 58H120M680 58H740', '#ffffff', 13, 0.8),
    ),
  };
};

/** 517:224, dark or lit. */
export const scanner = (on: boolean): Picture => {
  const glass = on ? '#ff8f9f' : '#7c7694';
  return {
    width: 517,
    height: 224,
    marks: all(
      on ? flat(oval(258, 150, 250, 74), glow(['#ff8f9f/.75', '#ff8f9f/0'], 0.5, 0.5, 0.5)) : '',
      solid(box(34, 18, 449, 132, 58), '#fffaf2', { depth: 10, line: 10, lineColor: '#7d6f9a' }),
      solid(box(96, 50, 325, 66, 30), glass, { depth: 6, line: 8, lineColor: deep(glass, 0.6) }),
      wire('M126 70H210', '#ffffff', 10, 0.85),
      flat(oval(452, 84, 12), on ? '#ff4a5e' : '#b9c2d6', deep(on ? '#ff4a5e' : '#b9c2d6', 0.5), 5),
      flat(oval(64, 84, 12), on ? '#ff4a5e' : '#b9c2d6', deep(on ? '#ff4a5e' : '#b9c2d6', 0.5), 5),
    ),
  };
};

/** The red line that reads a code, 822:67. */
export const laserLine = (): Picture => ({
  width: 822,
  height: 67,
  marks: all(
    flat(oval(411, 33, 408, 32), glow(['#ff5a6e/.75', '#ff5a6e/0'], 0.5, 0.5, 0.5)),
    flat(box(26, 26, 770, 15, 7.5), '#ff4a5e'),
    flat(box(60, 30, 702, 6, 3), '#ffe3e3'),
  ),
});

/** The clerk's cat waves with a card, 413:380. `t` runs through one loop. */
export const cardCat = (t: number): Picture => ({
  width: 413,
  height: 380,
  marks: at(
    196,
    368,
    { scale: 0.82 },
    critter(PETS.cat, {
      eyes: t > 0.85 ? eye.happy : eye.open({ lashes: false }),
      mouth: 'glad',
      tilt: 4 * sway(t),
      swing: sway(t),
      hands: [-14, 62, 104 + 8 * sway(t, 2), -40 - 18 * wave(t, 2)],
      grip: at(16, -34, { rotate: 12 + 12 * sway(t, 2), scale: 0.52 }, bankCardMarks()),
    }),
  ),
});

const bankCardMarks = (): Mark =>
  all(
    solid(box(-62, -88, 124, 176, 22), '#8fb8ff', {
      depth: 9,
      line: 8,
      on: flat('M-70 20Q0 60 70 -10V100H-70Z', '#ff9db5', undefined, 0, 0.9),
    }),
    solid(box(-38, -56, 42, 32, 8), '#ffd36b', { depth: 3, line: 5 }),
    flat(heart(26, 52, 19), '#ffffff'),
  );

/** 52:73, upright. */
export const bankCard = (): Picture => ({
  width: 156,
  height: 219,
  marks: at(78, 109, { scale: 1.16 }, bankCardMarks()),
});

/** The mini mart's own card, which shimmers, 52:73. */
export const memberCard = (): Picture => ({
  width: 156,
  height: 219,
  marks: at(
    78,
    109,
    { scale: 1.16 },
    solid(box(-62, -88, 124, 176, 22), '#ffcf5a', {
      depth: 9,
      line: 8,
      on: flat(
        'M-70 60L70 -60V-10L-70 110ZM-70 100L70 -20V0L-70 120Z',
        '#ffffff',
        undefined,
        0,
        0.5,
      ),
    }),
    solid('M-34 18L-42 -26L-16 -8L0 -38L16 -8L42 -26L34 18Z', '#fff3c4', { depth: 4, line: 7 }),
    flat(star(0, 50, 20), '#ff6f93', '#ffffff', 5),
  ),
});

/** 167:254. Its screen shows through from 24 to 64 % of the height; the card slides behind the rest. */
export const cardReader = (): Picture => {
  const [width, height] = [668, 1016];
  const pane = box(92, height * 0.245, width - 184, height * 0.39, 30);
  return {
    width,
    height,
    marks: all(
      framed(box(28, 26, width - 56, height - 60, 90), pane, '#b9a4f5', 14),
      wire(box(52, 50, width - 104, height - 108, 70), '#ffffff', 10, 0.55),
      flat(box(width / 2 - 140, 96, 280, 34, 17), deep('#b9a4f5', 0.55)),
      flat(heart(width / 2, 186, 24), '#ffffff'),
      keys(136, height * 0.69, 4, 3, 78),
    ),
  };
};

/** 16:13, the ground of the reader's screen. */
export const readerScreen = (): Picture => ({
  width: 480,
  height: 390,
  marks: all(
    flat(box(0, 0, 480, 390), fade(['#e3f4ff', '#d4e3ff'])),
    times(12, (i) =>
      flat(
        i % 2
          ? heart(40 + (i % 4) * 134, 60 + Math.floor(i / 4) * 130, 13)
          : star(40 + (i % 4) * 134, 60 + Math.floor(i / 4) * 130, 14),
        '#ffffff',
        undefined,
        0,
        0.75,
      ),
    ),
  ),
});

/** 320:187. */
export const notes = (): Picture => ({
  width: 320,
  height: 187,
  marks: at(160, 94, { rotate: -5 }, place(moneyIcon(), -118, -92, 236)),
});

const paw = '#b9bfd8';
const pad = '#ffb3c1';

/** The cat's paw closes round what it takes, in three steps, 23:32. */
export const grabbingPaw = (step: 1 | 2 | 3): Picture => {
  const curl = (step - 1) * 0.5;
  const toe = (x: number, y: number, turn: number): Mark =>
    at(
      x,
      y + curl * 26,
      { rotate: turn * (1 - curl) },
      solid(oval(0, 0, 26, 34 - curl * 9), paw, { depth: 5, line: 6 }),
      step < 3 ? flat(oval(0, -7, 12, 14 * (1 - curl)), pad) : '',
    );
  return {
    width: 230,
    height: 320,
    marks: all(
      solid('M62 340V168Q62 100 115 100T168 168V340Z', paw, { depth: 10, line: 7 }),
      toe(54, 92, -26),
      toe(94, 62, -8),
      toe(138, 62, 8),
      toe(178, 92, 26),
      solid(oval(115, 138, 60, 50), paw, { depth: 5, line: 0 }),
      step < 3
        ? flat('M115 118C146 118 150 160 128 160Q115 154 102 160C80 160 84 118 115 118Z', pad)
        : wire('M88 122v18M115 126v18M142 122v18', deep(paw, 0.5), 6),
    ),
  };
};

/** The grateful cat behind its counter, 100:61: calm or winking; its paw comes separately, on the same canvas. */
export const thankfulCat = (wink: boolean): Picture => ({
  width: 300,
  height: 183,
  marks: inside(
    box(0, 0, 300, 183),
    at(
      150,
      272,
      { scale: 0.62 },
      critter(PETS.cat, {
        eyes: wink ? [eye.happy, eye.open({ lashes: false })] : eye.open({ lashes: false }),
        mouth: wink ? 'glad' : 'calm',
        hands: [-12, 66, 12, 66],
      }),
    ),
  ),
});

export const wavingPaw = (): Picture => ({
  width: 300,
  height: 183,
  marks: at(238, 176, { rotate: 14, scale: 0.34 }, at(-115, -250, {}, grabbingPaw(1).marks)),
});

/** A paw that reaches up to press something, 1:1. */
export const pressingPaw = (): Picture => ({
  width: 320,
  height: 320,
  marks: at(48, 0, {}, grabbingPaw(2).marks),
});
