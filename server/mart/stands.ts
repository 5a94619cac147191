import {
  MiniMartContainerType,
  MiniMartPlacementStatus,
  MiniMartStandType,
} from '../../src/api/enums';
import type { MiniMartPlacement, MiniMartStandData } from '../../src/api/MiniMartInfo';
import { codeMachine } from '../store/codeMachine';
import { larder } from '../store/larder';
import { foodCalled } from './foods';

const file = (name: string) => `/content/mart/${name}.webp`;

/** From the lowest board to the highest. */
const STALLS: [colour: string, foods: string[]][] = [
  ['blue', ['cup-noodles', 'cheese', 'sandwich', 'crisps', 'strawberry-milk', 'donut']],
  ['red', ['ice-tub', 'gummies', 'rice-rolls', 'pudding', 'sweet-bun', 'salad']],
  ['yellow', ['lime-soda', 'fruit-jelly', 'eggs', 'corn-dog', 'dumplings', 'chocolate-bar']],
  [
    'green',
    ['fish-pastry', 'soft-ice', 'steamed-bun', 'fried-chicken', 'macarons', 'canned-coffee'],
  ],
  [
    'blue',
    ['biscuits', 'berry-ice', 'rice-triangle', 'spicy-rice-cakes', 'sweet-potato', 'bubble-tea'],
  ],
];

/** In thousandths of a stall's height. */
const LEFT = [34, 386];
const BOTTOM = [98, 348, 598];
const BOX = 250;

const packingOf = new Map(larder.map(({ picture, packing }) => [picture, packing]));

const placement = (food: string, id: number, place: number): MiniMartPlacement => ({
  id,
  status: MiniMartPlacementStatus.ON,
  left: LEFT[place % LEFT.length] ?? 0,
  bottom: BOTTOM[Math.floor(place / LEFT.length)] ?? 0,
  size: BOX,
  // Lower ones stand before those above them.
  zIndex: BOTTOM.length - Math.floor(place / LEFT.length),
  rotation: 0,
  miniMartContainer: {
    type: MiniMartContainerType.NORMAL,
    containerImage: file(`box-${food}`),
    pickedContainerImage: file(`box-${food}-taken`),
    comingSoonContainerImage: file('box-coming-basket'),
    containerImageWidth: 340,
    containerImageHeight: 250,
    pickSound: `/content/packages/${packingOf.get(food)}-take.mp3`,
    miniMartFood: foodCalled(food),
  },
});

/** Above the basket, or a touch on that would take something off the lowest board. */
const onFloor = { standSize: 560, bottomMargin: 380 };

const machine: MiniMartStandData = {
  ...onFloor,
  id: STALLS.length + 1,
  type: MiniMartStandType.SECRET_CODE,
  standImage: '',
  standWidth: 859,
  standHeight: 1000,
  leftMargin: 20,
  customData: JSON.stringify(codeMachine),
  miniMartPlacements: [],
};

export const stands: readonly MiniMartStandData[] = [
  ...STALLS.map(([colour, foods], i) => ({
    ...onFloor,
    id: i + 1,
    type: MiniMartStandType.NORMAL,
    standImage: file(`stall-${colour}`),
    standWidth: 760,
    standHeight: 1000,
    leftMargin: i === 0 ? 0 : 20,
    miniMartPlacements: foods.map((food, place) => placement(food, 10 * (i + 1) + place, place)),
  })),
  machine,
];
