import { Type } from 'typebox';
import { ConvenienceFoodSizeType } from '../../src/api/enums';
import { type Area, type Call, get, report } from '../core/area';
import { refuse } from '../core/refuse';
import { finishMeal } from '../core/shows';
import { marketFoods } from './foods';
import { packageInfo } from './presents';
import { standRecords, uiResources } from './stands';

const foodId = Type.Integer();

/** No guest comes to the show as it is. What he would bring is never taken from the game's word. */
const ofGuests = { poopReward: Type.Integer(), specialReward: Type.Integer() };

const endShow = (
  { player, now }: Pick<Call<unknown>, 'player' | 'now'>,
  ids: number[],
  size: ConvenienceFoodSizeType,
) => {
  const foods = ids.map(
    (id) =>
      marketFoods.find((food) => food.id === id && food.sizeType === size) ??
      refuse(400, 'No such food for a show like this'),
  );
  finishMeal(player, 'christmasMarket', now, foods);
  return {};
};

/** The Christmas market: a part of the store's area, which also starts its shows and pays its roulette. */
export const market: Area = {
  path: '/convenience',
  routes: [
    get('/christmasStands', {}, () => ({ convenienceStands: standRecords, uiResources })),
    get('/packageInfo', {}, () => ({ packageInfo })),

    report(
      '/endEatChristmas',
      { foodId1: foodId, foodId2: foodId, foodId3: foodId, ...ofGuests },
      (call) => {
        const { foodId1, foodId2, foodId3 } = call.input;
        return endShow(call, [foodId1, foodId2, foodId3], ConvenienceFoodSizeType.Default);
      },
    ),

    report('/endEatBigFoodChristmas', { foodId1: foodId, ...ofGuests }, (call) =>
      endShow(call, [call.input.foodId1], ConvenienceFoodSizeType.Big),
    ),
  ],
};
