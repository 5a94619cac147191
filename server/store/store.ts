import { Type } from 'typebox';
import { ConvenienceFoodSizeType } from '../../src/api/enums';
import { type Area, type Call, get, post, report } from '../core/area';
import { settleMoney } from '../core/player';
import { refuse } from '../core/refuse';
import { finishShow, roulette } from '../core/shows';
import { noteDone } from '../quest/progress';
import { findFood } from './foods';
import { standRecords, uiResources } from './stands';

const foodId = Type.Integer();

/** The price is booked here, too: until now it has only left the counter on the screen. */
const endShow = (
  { player, now }: Pick<Call<unknown>, 'player' | 'now'>,
  ids: number[],
  size: ConvenienceFoodSizeType,
) => {
  const gains = ids.map((id) => {
    const food = findFood(id);
    if (food?.sizeType !== size) return refuse(400, 'No such food for a show like this');
    return food.rewardAmount - food.price;
  });
  if (!finishShow(player, 'convenience', now)) return {};
  settleMoney(
    player,
    gains.reduce((sum, gain) => sum + gain, 0),
  );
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
