// The card that invites to the mini mart: its awning, the foods on the button, and the mascot between them.
import { critter } from '../cast/critters/critter.ts';
import { POBBI } from '../cast/critters/species.ts';
import * as eye from '../cast/faces/eyes.ts';
import { lovelyHeart, spark } from '../cast/faces/marks.ts';
import {
  all,
  at,
  box,
  deep,
  fade,
  flat,
  light,
  type Mark,
  mix,
  type Picture,
  shadow,
  tidy,
  wire,
} from '../draw/index.ts';
import { foods } from '../foods/index.ts';
import { asSold, type Food } from '../foods/parts.ts';

const BLUE = '#6cc3f5';

/** 616:157, across the top of the card. */
export const offerAwning = (): Picture => {
  const count = 9;
  const step = 616 / count;
  const flap = (i: number) =>
    `M${tidy(i * step)} 0H${tidy((i + 1) * step)}V104a${tidy(step / 2)} 40 0 0 1 ${tidy(-step)} 0Z`;
  const flaps = Array.from({ length: count }, (_, i) => {
    const color = i % 2 ? '#ffffff' : BLUE;
    return flat(
      flap(i),
      fade([mix(color, '#2f7fb8', 0.2), color, light(color, 0.2)]),
      deep(BLUE, 0.4),
      3.4,
    );
  });
  return {
    width: 616,
    height: 157,
    marks: all(
      at(
        0,
        7,
        { opacity: 0.18 },
        ...Array.from({ length: count }, (_, i) => flat(flap(i), '#2f5f8a')),
      ),
      ...flaps,
      flat(box(0, 0, 616, 20), deep(BLUE, 0.16)),
      wire('M0 21H616', '#ffffff', 4, 0.8),
    ),
  };
};

const BASKET: [food: Food, x: number, size: number, turn: number][] = [
  [foods.dumplings, 214, 150, 0],
  [foods.cannedCoffee, 610, 150, 6],
  [foods.crisps, 120, 190, -8],
  [foods.strawberryMilk, 684, 180, 8],
  [foods.cupNoodles, 262, 170, 4],
  [foods.fishPastry, 560, 150, -6],
  [foods.triangleRice, 74, 136, -6],
  [foods.cornDog, 742, 140, 12],
];

/** 2:1. The mascot sits in front of the middle. */
export const offerFoods = (): Picture => ({
  width: 800,
  height: 400,
  marks: shadow(
    5,
    ...BASKET.map(([food, x, size, turn]): Mark => {
      const scale = size / 200;
      // Every food reaches down to the edge and a little beyond: the button hides its foot.
      return at(x, 408 - size * 0.52, { scale, rotate: turn }, at(-128, -128, {}, asSold(food)));
    }),
  ),
});

/** 428:362: he sits on the button's edge. */
export const offerMascot = (): Picture => ({
  width: 428,
  height: 362,
  marks: at(
    214,
    350,
    { scale: 0.82 },
    critter(POBBI, { eyes: eye.happy, mouth: 'glad', tilt: -4, hands: [-92, -40, 92, -40] }),
    lovelyHeart(-212, -330, 22, -14),
    spark(214, -350, 26),
  ),
});
