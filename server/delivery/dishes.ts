import type { DeliveryFood } from '../../src/api/DeliveryAPI';
import { DeliveryFoodType, EatingType } from '../../src/api/enums';
import { translations } from '../core/words';

/** From this hour on, and until the small hours, the kitchens of the night deliver. */
const NIGHT = 18;
const MORNING = 5;

type Way = 'whole' | 'drink' | 'box' | 'slices' | 'slurped';

type Row = [
  id: number,
  picture: string,
  en: string,
  ko: string,
  price: number,
  reward: number,
  way: Way,
  /** How many pictures tell its way from untouched to eaten up. */
  states: number,
  texture: string,
  emoji: string,
  /** How the streamer looks afterwards. */
  face: string | null,
  time?: 'night',
];

/** The ids are saved with players: never give one to another dish. */
// biome-ignore format: a table is read in columns
const rows: Row[] = [
  [1, 'wrap',          'Sunny Wrap',           '햇살 부리토',      100,  140, 'whole',   3, 'soft',    '🌯,😋,🧡', null],
  [2, 'milkshake',     'Strawberry Milkshake', '딸기 밀크셰이크',  150,  200, 'drink',   4, 'drink',   '🍓,😍,💖', 'store/strawberry-milk-face'],
  [3, 'doughnuts',     'Doughnut Box',         '도넛 한 상자',     250,  320, 'slices',  7, 'soft',    '🍩,🤩,💖', 'store/donut-face'],
  [4, 'burger',        'Tower Burger',         '타워 버거',        300,  390, 'box',     4, 'soft',    '🍔,🤩,🧡', 'delivery/burger-face'],
  [5, 'pancakes',      'Berry Pancakes',       '베리 팬케이크',    400,  510, 'box',     4, 'soft',    '🥞,😍,💛', 'faces/delighted'],
  [6, 'ramen',         'Midnight Ramen',       '심야 라멘',        450,  570, 'slurped', 5, 'noodles', '🍜,🥵,❤️', 'delivery/ramen-face', 'night'],
  [7, 'fried-chicken', 'Late Night Chicken',   '야식 치킨',        600,  740, 'slurped', 6, 'crunchy', '🍗,🤩,🧡', 'store/fried-chicken-face', 'night'],
  [8, 'pizza',         'Party Pizza',          '파티 피자',        900, 1080, 'slices',  7, 'gooey',   '🍕,😍,❤️', 'delivery/pizza-face'],
  [9, 'sushi',         'Treasure Sushi',       '보물 초밥',       1500, 1700, 'slices',  7, 'grainy',  '🍣,🤩,💚', 'delivery/sushi-face'],
];

const file = (name: string) => `/content/delivery/${name}.webp`;
const upTo = (count: number) => Array.from({ length: count }, (_, i) => i + 1);
const series = (name: string, count: number) => upTo(count).map((i) => file(`${name}-${i}`));

/** No two pieces of these are alike. */
const COLOURFUL = ['doughnuts', 'sushi'];
const BITING = '/content/faces/biting.webp';

/** The faces of a sip. The first one is never seen. */
const sip = (name: string, i: number) => [i, i, i + 1].map((face) => file(`${name}-sip-${face}`));

/** What hand and face show of a dish that is eaten in this way. */
const eating = (name: string, way: Way, states: number) => {
  const pieces = COLOURFUL.includes(name)
    ? series(`${name}-hand`, states - 1)
    : upTo(states - 1).map(() => file(`${name}-hand-1`));
  const bitten = { pickedImage: series(`${name}-hand`, states).join(), eatingImage: BITING };
  const inTurn = name === 'ramen' ? 'slurp' : 'bite';
  return {
    whole: { ...bitten, eatingType: EatingType.Whole, pickedSize: 150 },
    box: { ...bitten, eatingType: EatingType.Dish, pickedSize: 130 },
    drink: {
      ...bitten,
      eatingType: EatingType.Drink,
      pickedSize: 150,
      eatingImage: JSON.stringify(upTo(states - 1).map((i) => sip(name, i))),
    },
    slices: {
      eatingType: EatingType.Pieces,
      pickedSize: 100,
      pickedImage: pieces.join(),
      eatingImage: BITING,
    },
    slurped: {
      eatingType: EatingType.Munched,
      pickedSize: 100,
      pickedImage: pieces.join(),
      eatingImage: series(`${name}-${inTurn}`, 3).join(),
    },
  }[way];
};

type Dish = Omit<DeliveryFood, 'canDelivery'>;

const BY_DAY = { id: DeliveryFoodType.NORMAL, badgeImagePath: '', eatTimeHour: 0 };
const BY_NIGHT = { id: DeliveryFoodType.NIGHT, badgeImagePath: file('night'), eatTimeHour: NIGHT };

export const dishes: readonly Dish[] = rows.map(
  ([id, picture, en, ko, price, rewardAmount, way, states, texture, emoji, face, time]) => ({
    id,
    name: en,
    deliveryFoodTranslations: translations({ en, ko }, 'name'),
    price,
    rewardAmount,
    isNew: false,
    deliveryFoodType: time ? BY_NIGHT : BY_DAY,
    thumbnailImage: file(`${picture}-1`),
    foodBoxImage: series(picture, states).join(),
    boxSize: 165,
    boxWidth: 1,
    boxHeight: 1,
    ...eating(picture, way, states),
    pickedWidth: 1,
    pickedHeight: 1,
    pickedFoodBoxImage: way === 'box' ? file(`${picture}-left`) : null,
    beforeEatingImage: '/content/faces/waiting.webp',
    eatingImageSpeed: way === 'drink' ? 260 : 160,
    chewingImage: way === 'drink' ? null : '/content/faces/chewing.webp',
    chewingDuration: 700,
    afterEatingImage: face && `/content/${face}.webp`,
    afterEatingPickedImage: null,
    eatingSound: `/content/foods/${texture}-bite.mp3`,
    chewingSound: `/content/foods/${texture === 'noodles' ? 'chewy' : texture}-chew.mp3`,
    emoji,
  }),
);

/** Whether somebody brings it at this hour of the player's day. */
export const isDelivered = ({ deliveryFoodType }: Dish, hour: number): boolean =>
  deliveryFoodType.id === DeliveryFoodType.NORMAL || hour >= NIGHT || hour < MORNING;
