import type { Words } from '../core/words';

export interface Fruit {
  /** Saved with the player and in gifts: never give it to another fruit. */
  id: number;
  name: Words;
  /** Its pictures and sounds are named "/content/foods/fruit-PICTURE…". */
  picture: string;
  /** The day from which it is sold. */
  day: number;
  /** 0 for what everybody starts with. */
  price: number;
  /** Lent for one visit after an ad, never sold. */
  byAd?: true;
  /** Height on the stick in thousandths of the screen's height. */
  size: number;
  /** How far it leans in the hand. */
  lean: number;
}

/** In the order of the kitchen's list. */
export const fruits: Fruit[] = [
  {
    id: 1,
    name: { en: 'Strawberry', ko: '딸기' },
    picture: 'strawberry',
    day: 1,
    price: 0,
    size: 102,
    lean: 35,
  },
  {
    id: 2,
    name: { en: 'Tangerine', ko: '귤' },
    picture: 'tangerine',
    day: 1,
    price: 0,
    size: 98,
    lean: -20,
  },
  {
    id: 3,
    name: { en: 'Green grape', ko: '청포도' },
    picture: 'grape',
    day: 1,
    price: 0,
    size: 84,
    lean: 25,
  },
  {
    id: 8,
    name: { en: 'Pineapple ring', ko: '파인애플링' },
    picture: 'pineapple',
    day: 1,
    price: 0,
    byAd: true,
    size: 106,
    lean: -25,
  },
  {
    id: 6,
    name: { en: 'Banana slice', ko: '바나나' },
    picture: 'banana',
    day: 1,
    price: 300,
    size: 80,
    lean: -30,
  },
  {
    id: 5,
    name: { en: 'Cherry tomato', ko: '방울토마토' },
    picture: 'tomato',
    day: 1,
    price: 500,
    size: 86,
    lean: 20,
  },
  {
    id: 7,
    name: { en: 'Blueberry', ko: '블루베리' },
    picture: 'blueberry',
    day: 2,
    price: 600,
    size: 66,
    lean: -20,
  },
  {
    id: 4,
    name: { en: 'Kiwi', ko: '키위' },
    picture: 'kiwi',
    day: 2,
    price: 800,
    size: 98,
    lean: 30,
  },
  {
    id: 9,
    name: { en: 'Marshmallow', ko: '마시멜로' },
    picture: 'marshmallow',
    day: 3,
    price: 1000,
    size: 76,
    lean: -35,
  },
  {
    id: 14,
    name: { en: 'Lemon', ko: '레몬' },
    picture: 'lemon',
    day: 4,
    price: 1300,
    size: 92,
    lean: 30,
  },
  {
    id: 12,
    name: { en: 'Cherries', ko: '체리' },
    picture: 'cherry',
    day: 5,
    price: 1700,
    size: 96,
    lean: -15,
  },
  {
    id: 11,
    name: { en: 'Apple', ko: '사과' },
    picture: 'apple',
    day: 6,
    price: 2200,
    size: 108,
    lean: 20,
  },
  {
    id: 10,
    name: { en: 'Peach', ko: '복숭아' },
    picture: 'peach',
    day: 7,
    price: 2700,
    size: 104,
    lean: -25,
  },
  {
    id: 15,
    name: { en: 'Watermelon', ko: '수박' },
    picture: 'watermelon',
    day: 8,
    price: 3300,
    size: 110,
    lean: 30,
  },
  {
    id: 16,
    name: { en: 'Star fruit', ko: '스타프루트' },
    picture: 'star-fruit',
    day: 10,
    price: 4000,
    size: 100,
    lean: 18,
  },
  {
    id: 13,
    name: { en: 'Melon', ko: '멜론' },
    picture: 'melon',
    day: 12,
    price: 5000,
    size: 118,
    lean: -20,
  },
];
