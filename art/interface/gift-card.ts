// What a gift link shows: the post around the room, its backdrop, the preview for messengers, the flash that turns a skewer into a parcel.
import { mascot } from '../cast/animals.ts';
import { avatar, streamerPortrait } from '../cast/crowd/avatars.ts';
import * as eye from '../cast/faces/eyes.ts';
import { lovelyHeart } from '../cast/faces/marks.ts';
import {
  all,
  at,
  blur,
  box,
  fade,
  flat,
  glow,
  heart,
  inside,
  nth,
  oval,
  type Picture,
  place,
  puffs,
  square,
  star,
  sticker,
  tiles,
  times,
  wire,
} from '../draw/index.ts';
import { skewerIcon } from '../foods/fruit-skewer.ts';
import { giftBox } from '../props/gift-box.ts';
import { button } from './button.ts';
import { UI } from './colors.ts';

/** Full screen, behind the post. */
export const giftBackdrop = (): Picture => ({
  width: 390,
  height: 844,
  marks: all(
    flat(box(0, 0, 390, 844), fade(['#ffe9b8', '#ffd9d0', '#ffc9dc'])),
    flat(
      box(0, 0, 390, 844),
      tiles(
        92,
        92,
        flat(heart(23, 24, 9), '#ffffff', undefined, 0, 0.6),
        flat(star(69, 70, 9), '#ffffff', undefined, 0, 0.6),
      ),
    ),
    flat(oval(195, 330, 300), glow(['#fffdf0/.85', '#fffdf0/0'], 0.5, 0.5, 0.5)),
    times(6, (i) => flat(puffs(-10 + i * 84, 846 - (i % 2) * 14, 74, 52, 7, 0.62, i), '#fffaf5')),
  ),
});

/** 7:11: a name above, the room in the middle, likes below. */
export const postFrame = (): Picture => {
  const [width, height] = [700, 1100];
  const ink = '#9a6a66';
  return {
    width,
    height,
    marks: all(
      blur(8, flat(box(8, 18, width - 16, height - 24, 40), '#8a3a52', undefined, 0, 0.35)),
      flat(box(4, 4, width - 8, height - 20, 38), '#ffffff', '#f3c9c6', 5),
      flat(oval(84, 68, 48), UI.strawberry),
      inside(
        oval(84, 68, 42),
        flat(box(36, 20, 100, 100), '#fff3e6'),
        place(avatar(streamerPortrait), 40, 24, 88),
      ),
      wire('M622 66h.1M644 66h.1M666 66h.1', ink, 11),
      flat(heart(62, 942, 27), '#ff5d7d'),
      wire(
        'M118 920H158Q168 920 168 930V946Q168 956 158 956H140L126 970V956H118Q108 956 108 946V930Q108 920 118 920Z',
        ink,
        7,
      ),
      wire('M204 924L252 938L228 964L222 946Z', ink, 7),
      wire('M628 916H656V966L642 952L628 966Z', ink, 7),
    ),
  };
};

/** 1200:630, the preview that messengers show. */
export const linkPreview = (): Picture => {
  const [width, height] = [1200, 630];
  return {
    width,
    height,
    marks: all(
      flat(box(0, 0, width, height), fade(['#ffe39a', '#ffc3ca', '#ffa9c4'], 30)),
      flat(
        box(0, 0, width, height),
        tiles(
          150,
          150,
          flat(heart(38, 40, 14), '#ffffff', undefined, 0, 0.5),
          flat(star(112, 114, 15), '#ffffff', undefined, 0, 0.5),
        ),
      ),
      flat(oval(600, 330, 470), glow(['#fffdf0/.95', '#fffdf0/0'], 0.5, 0.5, 0.5)),
      place(skewerIcon(), 120, 130, 360),
      place(
        mascot({
          eyes: eye.open({ glint: 1, lashes: false }),
          mouth: 'glad',
          hands: [-90, 30, 50, 40],
        }),
        640,
        70,
        500,
      ),
      place(giftBox(), 500, 380, 330),
    ),
  };
};

/** Six frames of a burst of light, 1:1; the last is nearly gone. */
export const flash = (frame: number): Picture => {
  const age = frame / 6;
  const reach = 60 + 190 * Math.sin((Math.min(1, age * 1.5) * Math.PI) / 2);
  const strength = frame < 4 ? 1 : 1.5 - age * 1.2;
  return {
    ...square(512),
    marks: at(
      256,
      256,
      { opacity: Math.max(0.2, strength) },
      flat(
        oval(0, 0, reach * 1.15),
        glow(['#ffffff', '#fff3b0/.85@.55', '#ffd34d/0'], 0.5, 0.5, 0.5),
      ),
      at(
        0,
        0,
        { rotate: frame * 13 },
        flat(star(0, 0, reach, 12, 0.62 - age * 0.2), '#fff6c9', '#ffffff', 8),
      ),
      frame < 5 ? flat(oval(0, 0, reach * 0.5), '#ffffff') : '',
      times(10, (i) => {
        const turn = (i * Math.PI) / 5 + frame * 0.2;
        const far = reach * (0.75 + age * 0.35);
        const color = nth(['#ff8fae', '#ffd34d', '#8fdcc8', '#b9a4f5'], i % 4);
        return flat(
          star(Math.cos(turn) * far, Math.sin(turn) * far, 20 - age * 9, i % 2 ? 5 : 4, 0.5),
          color,
          '#ffffff',
          4,
        );
      }),
    ),
  };
};

/** Hearts that rise from the gift, 1:1. `t` runs through one loop. */
export const heartsAbove = (t: number): Picture => ({
  ...square(300),
  marks: times(6, (i) => {
    const age = (t + i / 6) % 1;
    const x = 60 + ((i * 79) % 180) + Math.sin(age * 7 + i) * 12;
    return lovelyHeart(
      x,
      280 - age * 240,
      30 * Math.sin(Math.PI * age) ** 0.7,
      (i % 2 ? 1 : -1) * 14,
    );
  }),
});

/** The button that makes a gift of the skewer, 1:1, and the plate for the words under it, 10:3. */
export const giftButton = (): Picture => {
  const face = button(200, 200, { color: UI.honey });
  return {
    ...face,
    marks:
      face.marks + at(100, 88, { scale: 0.46, rotate: -6 }, at(-186, -96, {}, giftBox().marks)),
  };
};

export const giftPlate = (): Picture => ({
  width: 400,
  height: 120,
  marks: flat(box(8, 8, 384, 104, 52), fade(['#ffffff', '#fff3dc']), '#e9b06a', 9),
});

/** The badge of the day's first gift, 1:1, with room for a word. */
export const firstToday = (): Picture => ({
  ...square(300),
  marks: sticker(
    4,
    8,
    '#a3485f',
    flat(
      'M40 96Q40 64 72 64H228Q260 64 260 96V172Q260 204 228 204H172L150 244L128 204H72Q40 204 40 172Z',
      fade(['#ff93b1', UI.strawberry]),
    ),
    flat(star(66, 66, 25), '#ffd34d', '#ffffff', 5),
    flat(star(238, 70, 18), '#ffd34d', '#ffffff', 5),
  ),
});
