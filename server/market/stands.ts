import type {
  ConvenienceFood,
  ConvenienceStandInfo,
  ConvenienceUiResources,
} from '../../src/api/ConvenienceAPI';
import { ConvenienceStandType } from '../../src/api/enums';
import { type Row, rowRecord } from '../store/rows';
import { bakedFoods, foodCalled, givenFoods } from './foods';

const { COMMON, MOVING, MOVING_AD, OVEN } = ConvenienceStandType;

type Stand = Omit<
  ConvenienceStandInfo,
  'id' | 'orderIndex' | 'petOrderIndex' | 'convenienceRows' | 'metadata'
> & { rows: Row[] };

const file = (name: string) => `/content/christmas/${name}.webp`;

/** Where the snow begins. */
const onSnow = { marginBottom: 210, marginLeft: 8 };

const hut = (picture: string, upper: string[], lower: string[]): Stand => ({
  ...onSnow,
  type: COMMON,
  imagePath: file(`hut-${picture}`),
  size: 640,
  width: 700,
  height: 1000,
  rows: [
    { bottom: 244, left: 74, width: 552, foods: lower.map(foodCalled) },
    { bottom: 496, left: 74, width: 552, foods: upper.map(foodCalled) },
  ],
});

/** For what doesn't stand on a board: its place is up to the stand. */
const carried = (foods: readonly ConvenienceFood[]): Row => ({
  bottom: 0,
  left: 0,
  width: 0,
  foods,
});

/** What the oven bakes them from. */
const dough = { ...foodCalled('tree-biscuit'), displayImage: file('dough') };

const stands: Stand[] = [
  hut('sweets', ['gingerbread-man', 'berry-santa'], ['toffee-apple', 'snowmen']),
  hut('warm', ['sausage-roll', 'chestnuts'], ['cocoa', 'bread-soup']),
  {
    ...onSnow,
    type: OVEN,
    imagePath: '/content/props/oven-stand.webp',
    size: 560,
    width: 1,
    height: 1,
    rows: [carried([foodCalled('tree-biscuit'), ...bakedFoods]), carried([dough])],
  },
  hut('oven', ['heart-waffle'], ['pretzel', 'chimney-cake']),
  hut('feast', ['punch', 'yule-log'], ['ginger-house', 'pet-stocking']),
  {
    type: MOVING,
    imagePath: `${file('penguin-1')},${file('penguin-2')}`,
    size: 400,
    width: 1,
    height: 1,
    marginBottom: 230,
    marginLeft: 260,
    rows: [carried([foodCalled('candy-cane')])],
    convenienceStandAnimation: {
      xDistance: 900,
      yDistance: 18,
      xDuration: 14_000,
      yDuration: 2400,
      soundPath: '/content/pets/penguin.mp3',
    },
  },
  {
    type: MOVING_AD,
    imagePath: [1, 2, 3].map((look) => file(`balloonist-${look}`)).join(),
    size: 440,
    width: 1,
    height: 1,
    marginBottom: 240,
    marginLeft: 1400,
    rows: [carried(givenFoods)],
    convenienceStandAnimation: {
      xDistance: -700,
      yDistance: 22,
      xDuration: 16_000,
      yDuration: 2800,
      soundPath: '/content/christmas/balloonist.mp3',
    },
  },
];

export const standRecords: ConvenienceStandInfo[] = stands.map(({ rows, ...stand }, i) => ({
  ...stand,
  id: i + 1,
  orderIndex: i,
  petOrderIndex: i,
  metadata: '',
  convenienceRows: rows.map((row, k) => rowRecord(row, 10 * (i + 1) + k)),
}));

export const uiResources: ConvenienceUiResources = {
  bg: [file('street-1'), file('street-2'), file('street-1')],
  exit: file('exit'),
  cartFront: file('sleigh-front'),
  cartBack: file('sleigh-back'),
  priceContainer: file('price-tag'),
  eatingBackground: file('parlour'),
  petChair: file('pet-sledge'),
  desk: file('table'),
  deskForOne: file('table-for-one'),
};
