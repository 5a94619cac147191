import { at, type Picture, repaint, type Tint, tint } from '../draw/index.ts';
import { stick } from '../foods/parts.ts';
import { button } from '../interface/button.ts';
import { NEXT } from '../interface/glyphs.ts';
import { lookButton } from '../interface/kitchen-signs.ts';
import { postBackdrop } from '../interface/post.ts';
import { bedside } from '../places/bedside.ts';
import { completeGlow } from '../places/complete-glow.ts';
import { kitchen } from '../places/kitchen.ts';
import { AUTUMN, type Season, WINTER } from '../places/seasons.ts';
import { sugarKitchen } from '../places/sugar-kitchen.ts';
import { gasFlame } from '../props/gas-flame.ts';
import { flashlet, jug, stickBow, sugarJar } from '../props/pitchers.ts';
import { sugarStream, waterStream } from '../props/pouring.ts';
import { knob, stove } from '../props/stove.ts';
import { POT, potBody, potBorder, sugarWater, syrup } from '../props/sugar-pot.ts';
import { content, each, over } from './files.ts';

interface Theme {
  season: Season;
  /** What becomes of the pink knob, of the mint stove and of the night. */
  knob: Tint;
  stove: Tint;
  night: Tint;
  glow: string[];
  fire: string[];
}

const THEMES: Record<string, Theme> = {
  winter: {
    season: WINTER,
    knob: { turn: 8, vivid: 0.95 },
    stove: { turn: 62, vivid: 0.85, bright: 1.03 },
    night: { turn: -18, vivid: 0.9, bright: 1.04 },
    glow: ['#9dbcf0', '#cfe0fb', '#fff3e6'],
    fire: ['#5f7ff0', '#86b8ff', '#d9f3ff'],
  },
  autumn: {
    season: AUTUMN,
    knob: { turn: -78, vivid: 0.8 },
    stove: { turn: 108, vivid: 0.85 },
    night: {},
    glow: ['#a98be0', '#e0a9cf', '#ffd0a0'],
    fire: ['#8a63e0', '#bfa0ff', '#f3eaff'],
  },
};

const STICK = { width: 26, height: 1300 };

const inLight = (picture: Picture, light: Tint): Picture => ({
  ...picture,
  marks: repaint(picture.marks, tint(light)),
});

/** One look of the whole way from the kitchen to the result. */
const theme = (name: string, { season, ...look }: Theme) => {
  const color = season.cloth;
  const file = (part: string, width: number, draw: () => Picture) =>
    content(`skewer-themes/${name}/${part}`, width, draw);
  const moving = (
    part: string,
    width: number,
    draw: (t: number) => Picture,
    motion: { frames: number; step: number; below: string },
  ) =>
    content(`skewer-themes/${name}/${part}`, width, draw, {
      ...motion,
      pace: () => (motion.frames > 6 ? 90 : 50),
      below: over(draw, motion.below),
    });
  const next = (state: 'active' | 'inactive') => button(100, 100, { color, icon: NEXT, state });
  const turned = (picture: Picture): Picture => ({
    ...picture,
    marks: at(100, 100, { rotate: 90 }, at(-100, -100, {}, picture.marks)),
  });

  return [
    file('kitchen', 1080, () => kitchen(season)),
    file('stick', STICK.width, () => ({ ...STICK, marks: stick(13, 4, 1296, 20) })),
    file('stick-deco', 335, () => stickBow(color)),
    file('next-active', 240, () => next('active')),
    file('next-inactive', 240, () => next('inactive')),
    file('select-active', 240, () => lookButton(true, season)),
    file('select-inactive', 240, () => lookButton(false, season)),
    file('sugar-kitchen', 1080, () => sugarKitchen(season)),
    file('pot-body', POT.width, () => ({ ...POT, marks: potBody(color) })),
    file('pot-border', POT.width, () => ({ ...POT, marks: potBorder() })),
    file('syrup', POT.width, () => ({ ...POT, marks: sugarWater() })),
    moving('syrup-boiling', 560, (t) => ({ ...POT, marks: syrup(t) }), {
      frames: 8,
      step: 10,
      below: '#dcecf6',
    }),
    file('sugar', 320, () => sugarJar(false, color)),
    file('sugar-pouring', 320, () => sugarJar(true, color)),
    moving('sugar-stream', 60, sugarStream, { frames: 6, step: 8, below: '#f3dfe6' }),
    file('kettle', 320, () => jug(true)),
    file('kettle-pouring', 320, () => jug(true)),
    file('kettle-inactive', 320, () => jug(false)),
    moving('water-stream', 60, waterStream, { frames: 6, step: 8, below: '#dbeef8' }),
    file('stove', 1080, () => inLight(stove(), look.stove)),
    moving('fire', 491, (t) => gasFlame(t, look.fire), { frames: 10, step: 6, below: '#e3e6f0' }),
    file('knob-ready', 320, () => inLight(knob(true), look.knob)),
    file('knob-on', 320, () => inLight(turned(knob(true)), look.knob)),
    file('spark-1', 120, () => flashlet(false)),
    file('spark-2', 120, () => flashlet(true)),
    file('complete', 1080, () => completeGlow(look.glow)),
    file('result', 1080, () => inLight(bedside(), look.night)),
    file('result-small', 600, () => inLight(postBackdrop(), look.knob)),
  ];
};

export const skewerThemes = each(THEMES, theme);
