import { Type } from 'typebox';
import { ConvenienceFoodSizeType } from '../../src/api/enums';
import { type Area, type Call, get, post, report } from '../core/area';
import { refuse } from '../core/refuse';
import { finishMeal, roulette } from '../core/shows';
import { noteDone } from '../quest/progress';
import { findFood } from './foods';
import { standRecords, uiResources } from './stands';

const foodId = Type.Integer();

export const endShow = (
  { player, now }: Pick<Call<unknown>, 'player' | 'now'>,
  ids: number[],
  size: ConvenienceFoodSizeType,
) => {
  const foods = ids.map((id) => {
    const food = findFood(id);
    return food?.sizeType === size ? food : refuse(400, 'No such food for a show like this');
  });
  if (!finishMeal(player, 'convenience', now, foods)) return {};
  noteDone(player, 'convenienceStore', 'play', ids);
  noteDone(player, 'convenienceStore', 'food', ids);
  return {};
};

export const store: Area = {
  path: '/convenience',
  routes: [
    get(
      '/convenienceStandsV2',
      { convenienceFoodId: Type.Optional(Type.Array(foodId, { maxItems: 10 })) },
      ({ input }) => ({ convenienceStands: standRecords(input.convenienceFoodId), uiResources }),
    ),

    // Who starts may never end, or report the end without a line at the start: only that one counts.
    post('/startEat', {}, () => ({})),

    report(
      '/endEat',
      { foodId1: foodId, foodId2: foodId, foodId3: foodId, foodId4: foodId, foodId5: foodId },
      (call) => endShow(call, Object.values(call.input), ConvenienceFoodSizeType.Default),
    ),

    report('/endEatBigFood', { foodId1: foodId }, (call) =>
      endShow(call, [call.input.foodId1], ConvenienceFoodSizeType.Big),
    ),

    roulette,
  ],
};
