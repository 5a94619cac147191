import { expect, it, test } from 'vitest';
import { LunchFoodSlotType } from '../../../api/enums';
import type { LunchMenuRecord } from '../../../api/LunchMenu';
import { dropOn, type Serving } from './dropOn';

const { Side, Main } = LunchFoodSlotType;

interface Dish {
  bites?: number;
  pictures?: number;
  madeOf?: number[];
  christmasMenuId?: number;
}

const menu = (id: number, { bites = 2, pictures = 5, ...info }: Dish = {}) =>
  ({
    id,
    combinationInfo: JSON.stringify({ ...info, lunchMenuIds: info.madeOf }),
    lunchFoods: [
      {
        id: 10 * id,
        slotType: Side,
        numOfBites: bites,
        foodBoxImage: Array.from({ length: pictures }, (_, i) => `${id}-${i}`).join(),
      },
    ],
  }) as LunchMenuRecord;

const rice = menu(1);
const curry = menu(2);
const bread = menu(3);
const curryRice = menu(11, { bites: 1, pictures: 4, madeOf: [1, 2] });
const plates = menu(12, { bites: 4, madeOf: [2, 3] });
const kitchen = { combinations: [curryRice, plates], christmas: [menu(21)] };

const lying = (of: LunchMenuRecord, stage: number): Serving => ({
  menu: of,
  food: of.lunchFoods[0] as Serving['food'],
  stage,
});

it.each([
  { name: 'a first scoop', on: null, drop: rice, is: [1, 2, null] },
  { name: 'a second one', on: lying(rice, 2), drop: rice, is: [1, 4, null] },
  { name: 'one too many', on: lying(rice, 4), drop: rice, is: 'refused' },
  { name: 'another menu', on: lying(rice, 2), drop: bread, is: 'refused' },
  { name: 'one scoop becoming something new', on: lying(rice, 2), drop: curry, is: [11, 1, 'new'] },
  { name: 'two scoops becoming it', on: lying(rice, 4), drop: curry, is: [11, 2, 'new'] },
  {
    name: 'something new that fills the place',
    on: lying(bread, 4),
    drop: curry,
    is: [12, 4, 'new'],
  },
  { name: 'more of what it became', on: lying(curryRice, 1), drop: rice, is: [11, 2, 'more'] },
  { name: 'more than fits', on: lying(curryRice, 3), drop: curry, is: 'refused' },
  { name: 'what has no part in it', on: lying(curryRice, 1), drop: bread, is: 'refused' },
])('$name', ({ on, drop, is }) => {
  const outcome = dropOn(on, drop, Side, kitchen);
  const { serving, mix } = outcome?.kind === 'served' ? outcome : {};
  expect(serving ? [serving.menu.id, serving.stage, mix] : outcome?.kind).toEqual(is);
});

test('a place stays empty for a menu without a helping of its size', () => {
  expect(dropOn(null, rice, Main, kitchen)).toBeNull();
});

test('at Christmas a menu is served as its variant, unless it becomes something with another', () => {
  const festive = menu(1, { christmasMenuId: 21 });
  const served = dropOn(null, festive, Side, kitchen);
  expect(served).toMatchObject({ serving: { menu: { id: 21 } } });
  const dressed = served?.kind === 'served' ? served.serving : null;
  expect(dropOn(dressed, curry, Side, kitchen)).toMatchObject({ serving: { menu: { id: 11 } } });
  expect(dropOn(lying(curry, 2), festive, Side, kitchen)).toMatchObject({
    serving: { menu: { id: 11 } },
  });
});

test('a record that can’t be read combines with nothing', () => {
  const broken = { ...menu(5), combinationInfo: '{"lunchMenuIds":' };
  expect(dropOn(lying(rice, 2), broken, Side, { ...kitchen, combinations: [broken] })).toEqual({
    kind: 'refused',
  });
});
