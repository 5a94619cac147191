import { onGround, type Picture, repaint, square, type Tint, tint } from '../draw/index.ts';
import { stick } from '../foods/parts.ts';
import { button } from '../interface/button.ts';
import { NEXT } from '../interface/glyphs.ts';
import { lookButton } from '../interface/kitchen-signs.ts';
import { postBackdrop } from '../interface/post.ts';
import { bedside } from '../places/bedside.ts';
import { completeGlow } from '../places/complete-glow.ts';
import { kitchen } from '../places/kitchen.ts';
import { sugarKitchen } from '../places/sugar-kitchen.ts';
import { gasFlame } from '../props/gas-flame.ts';
import { flashlet, jug, stickBow, sugarJar } from '../props/pitchers.ts';
import { sugarStream, waterStream } from '../props/pouring.ts';
import { knob, stove } from '../props/stove.ts';
import { POT, potBody, potBorder, sugarWater, syrup } from '../props/sugar-pot.ts';
import { content, each, layer } from './files.ts';

interface Theme {
  /** What happens to the warm colors of the usual kitchen, to its mint stove, and to the night. */
  light: Tint;
  stove: Tint;
  night: Tint;
  button: string;
  fire: string[];
}

const THEMES: Record<string, Theme> = {
  mint: {
    light: { turn: 150, vivid: 0.8 },
    stove: {},
    night: { turn: -62, vivid: 0.75, bright: 1.04 },
    button: '#62cfc8',
    fire: ['#2fb5b0', '#7fe0d4', '#e9fffb'],
  },
  lavender: {
    light: { turn: -110, vivid: 0.55, bright: 0.98, wash: ['#7a6be0', 0.22] },
    stove: { turn: 98, vivid: 0.9 },
    night: {},
    button: '#a58cf0',
    fire: ['#8a63e0', '#bfa0ff', '#f3eaff'],
  },
};

const STICK = { width: 26, height: 1300 };

/** One look of the whole way from the kitchen to the result. */
const theme = (name: string, look: Theme) => {
  const inLight = (picture: Picture, light = look.light): Picture => ({
    ...picture,
    marks: repaint(picture.marks, tint(light)),
  });
  const file = (part: string, width: number, draw: (t: number) => Picture) =>
    content(`skewer-themes/${name}/${part}`, width, (t) => inLight(draw(t)));
  const moving = (
    part: string,
    width: number,
    draw: (t: number) => Picture,
    motion: { frames: number; step: number; below: string },
  ) =>
    content(`skewer-themes/${name}/${part}`, width, draw, {
      ...motion,
      pace: () => (motion.frames > 6 ? 90 : 50),
      below: () => onGround({ ...draw(0), marks: '' }, motion.below),
    });
  const plain = (part: string, width: number, draw: () => Picture) =>
    content(`skewer-themes/${name}/${part}`, width, draw);
  const next = (state: 'active' | 'inactive') =>
    button(100, 100, { color: look.button, icon: NEXT, state });

  return [
    file('kitchen', 1080, kitchen),
    plain('stick', STICK.width, layer(STICK, () => stick(13, 4, 1296, 20)) as () => Picture),
    file('stick-deco', 335, stickBow),
    plain('next-active', 240, () => next('active')),
    plain('next-inactive', 240, () => next('inactive')),
    plain('select-active', 240, () => lookButton(true, inLight(kitchen()), look.button)),
    plain('select-inactive', 240, () => lookButton(false, inLight(kitchen()), look.button)),
    file('sugar-kitchen', 1080, sugarKitchen),
    file('pot-body', POT.width, layer(POT, potBody)),
    file('pot-border', POT.width, layer(POT, potBorder)),
    plain('syrup', POT.width, () => ({ ...POT, marks: sugarWater() })),
    moving('syrup-boiling', 560, (t) => inLight({ ...POT, marks: syrup(t) }), {
      frames: 8,
      step: 10,
      below: '#dcecf6',
    }),
    plain('sugar', 320, () => sugarJar(false)),
    plain('sugar-pouring', 320, () => sugarJar(true)),
    moving('sugar-stream', 60, sugarStream, { frames: 6, step: 8, below: '#f3dfe6' }),
    plain('kettle', 320, () => jug(true)),
    plain('kettle-pouring', 320, () => jug(true)),
    plain('kettle-inactive', 320, () => jug(false)),
    moving('water-stream', 60, waterStream, { frames: 6, step: 8, below: '#dbeef8' }),
    plain('stove', 1080, () => inLight(stove(), look.stove)),
    moving('fire', 491, (t) => gasFlame(t, look.fire), { frames: 10, step: 6, below: '#e3e6f0' }),
    file('knob-ready', 320, () => knob(true)),
    file('knob-on', 320, () => ({
      ...square(200),
      marks: `<g transform="rotate(90 100 100)">${knob(true).marks}</g>`,
    })),
    plain('spark-1', 120, () => flashlet(false)),
    plain('spark-2', 120, () => flashlet(true)),
    file('complete', 1080, () => completeGlow()),
    plain('result', 1080, () => inLight(bedside(), look.night)),
    file('result-small', 800, postBackdrop),
  ];
};

export const skewerThemes = each(THEMES, theme);
