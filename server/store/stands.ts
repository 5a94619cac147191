import type { ConvenienceStandInfo, ConvenienceUiResources } from '../../src/api/ConvenienceAPI';
import { ConvenienceStandType } from '../../src/api/enums';
import { codeMachine } from './codeMachine';
import { foodCalled } from './foods';
import { type Row, rowRecord } from './rows';

const { COMMON, AD, ICECREAM, PET, AD_ICECREAM, PROMO } = ConvenienceStandType;

type Stand = Omit<
  ConvenienceStandInfo,
  'id' | 'orderIndex' | 'petOrderIndex' | 'convenienceRows' | 'metadata'
> & { rows: Row[]; metadata?: object };

/** The one food of a stand that an ad opens stands free. */
const inside = (food: string, left: number, bottom: number): Row[] => [
  { bottom, left, width: 0, foods: [foodCalled(food)] },
];

const file = (name: string) => `/content/store/${name}.webp`;

/** All stands stand on the floor's edge. */
const onFloor = { marginBottom: 210, marginLeft: 12 };

const shelf = (
  type: ConvenienceStandType,
  picture: string,
  ...rows: [top: string[], middle: string[], low: string[]]
): Stand => ({
  ...onFloor,
  type,
  imagePath: file(`shelf-${picture}`),
  size: 650,
  width: 660,
  height: 1000,
  rows: rows.map((foods, i) => ({
    bottom: [652, 388, 124][i] ?? 0,
    left: 44,
    width: 572,
    foods: foods.map(foodCalled),
  })),
});

/** In their order for players without a pet. */
const stands: Stand[] = [
  shelf(
    COMMON,
    'meals',
    ['rice-triangle', 'sandwich', 'rice-rolls'],
    ['cup-noodles', 'crisps', 'spicy-rice-cakes', 'canned-coffee'],
    ['dumplings', 'corn-dog', 'eggs', 'strawberry-milk'],
  ),
  {
    ...onFloor,
    type: AD,
    imagePath: file('microwave-table'),
    size: 330,
    width: 21,
    height: 25,
    marginLeft: 130,
    rows: inside('fried-chicken', 190, 385),
  },
  shelf(
    COMMON,
    'sweets',
    ['macarons', 'chocolate-bar', 'bubble-tea'],
    ['gummies', 'lime-soda', 'biscuits'],
    ['pudding', 'fruit-jelly', 'cheese'],
  ),
  {
    ...onFloor,
    type: ICECREAM,
    imagePath: `${file('freezer')},${file('freezer-door')}`,
    size: 570,
    width: 900,
    height: 1000,
    rows: [
      {
        bottom: 174,
        left: 80,
        width: 740,
        foods: ['berry-ice', 'ice-tub', 'soft-ice', 'bubble-tea'].map(foodCalled),
      },
      {
        bottom: 592,
        left: 80,
        width: 740,
        foods: ['soft-ice', 'ice-tub', 'fruit-jelly', 'pudding'].map(foodCalled),
      },
    ],
  },
  shelf(
    COMMON,
    'bakery',
    ['donut', 'sweet-bun', 'fish-pastry'],
    ['steamed-bun', 'sweet-potato', 'salad'],
    ['party-cake', 'pizza'],
  ),
  {
    ...onFloor,
    type: AD_ICECREAM,
    imagePath: file('bear-freezer'),
    size: 520,
    width: 18,
    height: 25,
    rows: inside('ice-tub', 273, 305),
  },
  shelf(
    PET,
    'pet',
    ['chew-bone', 'pet-milk'],
    ['fish-tin', 'paw-biscuits'],
    ['pet-milk', 'chew-bone', 'fish-tin'],
  ),
  {
    ...onFloor,
    type: PROMO,
    imagePath: '',
    size: 650,
    width: 859,
    height: 1000,
    rows: [],
    metadata: codeMachine,
  },
];

/** Whoever looks for certain foods finds their stands at the door. */
export const standRecords = (wanted: readonly number[] = []): ConvenienceStandInfo[] =>
  stands.map(({ rows, metadata, ...stand }, i) => {
    const id = i + 1;
    const convenienceRows = rows.map((row, k) => rowRecord(row, 10 * id + k));
    const isWanted = convenienceRows
      .flatMap(({ conveniencePlacements }) => conveniencePlacements)
      .some(({ convenienceFood }) => wanted.includes(convenienceFood.id));
    const order = isWanted ? i - stands.length : i;
    return {
      ...stand,
      id,
      orderIndex: order,
      // A pet's shelf comes second for who has one.
      petOrderIndex: stand.type === PET && !isWanted ? 0.5 : order,
      metadata: metadata ? JSON.stringify(metadata) : '',
      convenienceRows,
    };
  });

export const uiResources: ConvenienceUiResources = {
  bg: [file('wall')],
  cartFront: file('cart-front'),
  cartBack: file('cart-back'),
  priceContainer: file('price-tag'),
  eatingBackground: '/content/store/eating-corner.webp',
  petChair: file('pet-stool'),
  desk: file('table'),
  deskForOne: file('table-for-one'),
};
