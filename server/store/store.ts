import { Type } from 'typebox';
import { ConvenienceFoodSizeType } from '../../src/api/enums';
import { type Area, get, post } from '../core/area';
import { earnMoney, memory, type Player, settleMoney } from '../core/player';
import { refuse } from '../core/refuse';
import { noteDone } from '../quest/progress';
import { findFood } from './foods';
import { standRecords, uiResources } from './stands';

const BASE_REWARD = 200;

const storeOf = memory('store', () => ({
  /** A show is running that hasn't been paid. */
  isEating: false,
  /** A show has been paid, and its roulette hasn't. */
  canSpin: false,
}));

const foodId = Type.Integer();

/** The price is booked here, too: until now it has only left the counter on the screen. */
const endShow = (player: Player, ids: number[], size: ConvenienceFoodSizeType) => {
  const store = storeOf(player);
  if (!store.isEating) return refuse(409, 'No show is running');
  const gains = ids.map((id) => {
    const food = findFood(id);
    if (food?.sizeType !== size) return refuse(400, 'No such food for a show like this');
    return food.rewardAmount - food.price;
  });
  settleMoney(
    player,
    gains.reduce((sum, gain) => sum + gain, 0),
  );
  Object.assign(store, { isEating: false, canSpin: true });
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

    post('/startEat', {}, ({ player }) => {
      storeOf(player).isEating = true;
      return {};
    }),

    post(
      '/endEat',
      { foodId1: foodId, foodId2: foodId, foodId3: foodId, foodId4: foodId, foodId5: foodId },
      ({ player, input }) => endShow(player, Object.values(input), ConvenienceFoodSizeType.Default),
    ),

    post('/endEatBigFood', { foodId1: foodId }, ({ player, input }) =>
      endShow(player, [input.foodId1], ConvenienceFoodSizeType.Big),
    ),

    post(
      '/rewardHorizontalRoulette',
      { result: Type.Union([1, 3, 4, 5].map((result) => Type.Literal(result))) },
      ({ player, input }) => {
        const store = storeOf(player);
        const isValid = store.canSpin;
        if (isValid) earnMoney(player, BASE_REWARD * input.result);
        store.canSpin = false;
        return { isValid };
      },
    ),
  ],
};
