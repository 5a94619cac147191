import { Type } from 'typebox';
import type { ConvenienceFood, ConvenienceStandInfo } from '../../src/api/ConvenienceAPI';
import { ConvenienceFoodSizeType, ConvenienceStandType, EaterType } from '../../src/api/enums';
import { type Area, get, report } from '../core/area';
import { foodCalled } from './foods';
import { type Row, rowRecord } from './rows';
import { uiResources } from './stands';
import { endShow } from './store';

const { BIG_FOOD, FAN_ART, POT, TOUCHABLE } = ConvenienceStandType;

/** What goes into the pot. The pot knows them by their numbers. */
const INGREDIENTS = { 295: 'chocolate-bar', 296: 'strawberry-milk', 297: 'eggs' };

const ingredients = Object.entries(INGREDIENTS).map(([id, picture]): ConvenienceFood => {
  const food = foodCalled(picture);
  const packageSize = 1.6 * food.packageSize;
  return { ...food, id: Number(id), packageSize, eaterType: EaterType.Pot };
});

const free = (foods: readonly ConvenienceFood[], left = 0): Row => ({
  left,
  bottom: 0,
  width: 0,
  foods,
});

const stand = (id: number, type: ConvenienceStandType, imagePath: string, ...rows: Row[]) => ({
  id,
  type,
  imagePath,
  size: 480,
  width: 1,
  height: 1,
  marginBottom: 230,
  marginLeft: 60,
  orderIndex: id,
  petOrderIndex: id,
  metadata: '',
  convenienceRows: rows.map((row, i) => rowRecord(row, 10 * id + i)),
});

const cracked = [1, 3, 5].map((state) => `/content/christmas/ginger-house-${state}.webp`);
const house = [...cracked, '/content/store/crumbs.webp', '/content/christmas/balloon-star.webp'];

const conceptStands: ConvenienceStandInfo[] = [
  stand(1, BIG_FOOD, '/content/delivery/parcel.webp', free([foodCalled('party-cake')])),
  stand(2, FAN_ART, '/content/machine/form.webp'),
];

const halloweenStands: ConvenienceStandInfo[] = [
  stand(3, TOUCHABLE, house.join(), free([foodCalled('macarons')], 130)),
  stand(
    4,
    POT,
    '',
    { bottom: 740, left: 240, width: 560, foods: ingredients },
    free(['pudding', 'fruit-jelly', 'bubble-tea'].map(foodCalled)),
  ),
];

const foodId = Type.Integer();

/** Shops of past seasons. No player reaches them any more, but their stands can still be looked at. */
export const pastSeasons: Area = {
  path: '/convenience',
  routes: [
    get('/conceptStoreStands', {}, () => ({ convenienceStands: conceptStands, uiResources })),
    get('/halloweenStands', {}, () => ({ convenienceStands: halloweenStands, uiResources })),
    get('/guest', {}, () => ({ guestCharacter: null })),
    report('/endEatHalloween', { foodId1: foodId, foodId2: foodId, foodId3: foodId }, (call) =>
      endShow(call, Object.values(call.input), ConvenienceFoodSizeType.Default),
    ),
  ],
};
