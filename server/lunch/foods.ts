import { CounterEatingType, EatingType, LunchFoodSlotType as Slot } from '../../src/api/enums';
import type { LunchFood } from '../../src/api/LunchMenu';

export const file = (name: string) => `/content/lunch/${name}.webp`;

const upTo = (count: number) => Array.from({ length: count }, (_, i) => i + 1);
const series = (name: string, count: number) => upTo(count).map((i) => file(`${name}-${i}`));

/** How something is eaten: a piece at a time, each piece in two bites, or slurped. */
export type Way = 'pieces' | 'bitten' | 'slurped';

/** What a food sounds and looks like, and how the streamer looks afterwards. */
export interface Taste {
  texture: string;
  emoji: string;
  face: string | null;
}

export type Dish = Omit<LunchFood, 'id' | 'lunchMenuId'>;

/** Where the chewing sounds unlike the bite. */
const CHEWED_AS: { [texture: string]: string } = { noodles: 'chewy' };

const common = ({ texture, emoji, face }: Taste) => ({
  beforeEatingImage: '/content/faces/waiting.webp',
  chewingImage: '/content/faces/chewing.webp',
  chewingDuration: 700,
  eatingSound: `/content/foods/${texture}-bite.mp3`,
  chewingSound: `/content/foods/${CHEWED_AS[texture] ?? texture}-chew.mp3`,
  afterEatingImage: face ? `/content/${face}.webp` : null,
  emoji,
});

const hand = (size: number, width = 1, height = 1) => ({
  pickedSize: size,
  pickedWidth: width,
  pickedHeight: height,
});

const WAYS = {
  pieces: EatingType.Pieces,
  bitten: CounterEatingType.Bitten,
  slurped: EatingType.Munched,
};

/** A helping in a small and in a large place of the tray: four pictures of it, and the empty place. */
export const helpings = (name: string, way: Way, scoop: number, taste: Taste): Dish[] => {
  const eating = {
    ...common(taste),
    ...hand(105),
    eatingType: WAYS[way],
    numOfBites: scoop,
    pickedImage: upTo(4)
      .map((i) => file(`${name}-hand-${way === 'bitten' && i % 2 === 0 ? 2 : 1}`))
      .join(),
    eatingImage:
      way === 'slurped' ? series(`${name}-slurp`, 3).join() : '/content/faces/biting.webp',
    eatingImageSpeed: way === 'slurped' ? 160 : 100,
  };
  const box = (place: string) => series(`${name}-${place}`, 5).join();
  return [
    {
      ...eating,
      slotType: Slot.Side,
      foodBoxImage: box('side'),
      boxSize: 172,
      boxWidth: 393,
      boxHeight: 433,
    },
    {
      ...eating,
      slotType: Slot.Main,
      foodBoxImage: box('main'),
      boxSize: 164,
      boxWidth: 533,
      boxHeight: 415,
    },
  ];
};

/** The faces of a sip. The first one is never seen. */
const sip = (name: string, i: number) => [i, i, i + 1].map((face) => file(`${name}-sip-${face}`));

export const drink = (name: string, taste: Taste): Dish => ({
  ...common(taste),
  ...hand(170, 4, 7),
  slotType: Slot.Beverage,
  eatingType: EatingType.Drink,
  numOfBites: 1,
  foodBoxImage: series(name, 4).join(),
  pickedImage: series(name, 4).join(),
  eatingImage: JSON.stringify(upTo(3).map((i) => sip(name, i))),
  eatingImageSpeed: 260,
  chewingImage: null,
  dispenserInfo: JSON.stringify({
    innerBack: file(`${name}-inner-back`),
    innerFront: file(`${name}-inner-front`),
    waterDrop: file(`${name}-stream`),
  }),
});

/** Something for a rainbow tray, eaten from the hand, or piece by piece where there are `pieces`. */
export const treat = (name: string, states: number, hasPieces: boolean, taste: Taste): Dish => ({
  ...common(taste),
  ...hand(hasPieces ? 90 : 150),
  slotType: Slot.Rainbow,
  eatingType: hasPieces ? EatingType.Pieces : EatingType.Whole,
  numOfBites: 1,
  foodBoxImage: series(name, states).join(),
  boxSize: 170,
  boxWidth: 1,
  boxHeight: 1,
  pickedImage: (hasPieces ? series(`${name}-piece`, states - 1) : series(name, states)).join(),
  eatingImage: '/content/faces/biting.webp',
});
