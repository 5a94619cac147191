import { Type } from 'typebox';
import type { DeliveryUiResources } from '../../src/api/DeliveryAPI';
import { type Area, get, post, report } from '../core/area';
import { refuse } from '../core/refuse';
import { finishMeal, roulette } from '../core/shows';
import { noteDone } from '../quest/progress';
import { dishes, isDelivered } from './dishes';
import { letStamp } from './stampCard';

const uiResource: DeliveryUiResources = {
  deliveryTitle: { logoUrl: '/content/delivery/title.webp' },
  deliveryMap: '/content/delivery/map.webp',
  deliveryBox: '/content/delivery/parcel.webp',
};

const dishId = Type.Integer();

export const delivery: Area = {
  path: '/delivery',
  routes: [
    get(
      '/foodList',
      {
        codePushVersion: Type.String(),
        currentTime: Type.Integer({ minimum: 0, maximum: 23 }),
      },
      ({ input }) => ({
        deliveryFoodList: dishes.map((dish) => ({
          ...dish,
          canDelivery: isDelivered(dish, input.currentTime),
        })),
        uiResource,
      }),
    ),

    // Whoever starts may never end, and the end may come without the start: only the end counts.
    // Viewers once said these lines. A game that was open then still reads them, and its show breaks without a list.
    post('/startEat', {}, () => ({ chatList: [] })),

    report(
      '/endEat',
      { foodId1: dishId, foodId2: dishId, foodId3: dishId },
      ({ player, input, now }) => {
        const ids = Object.values(input);
        const eaten = ids.map(
          (id) => dishes.find((dish) => dish.id === id) ?? refuse(400, 'No such dish'),
        );
        if (!finishMeal(player, 'delivery', now, eaten)) return {};
        letStamp(player);
        noteDone(player, 'delivery', 'play', ids);
        noteDone(player, 'delivery', 'food', ids);
        return {};
      },
    ),

    roulette,
  ],
};
