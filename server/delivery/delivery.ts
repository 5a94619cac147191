import { Type } from 'typebox';
import type { DeliveryUiResources } from '../../src/api/DeliveryAPI';
import { CHAT_TYPE_ID } from '../../src/api/enums';
import { type Area, get, post, report } from '../core/area';
import { refuse } from '../core/refuse';
import { finishMeal, roulette } from '../core/shows';
import { noteDone } from '../quest/progress';
import { choose } from '../show/chat/choose';
import { chatLines } from '../show/chatList';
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
    post('/startEat', {}, (call) => {
      const say = (type: CHAT_TYPE_ID, moment: string, count: number) =>
        chatLines(call, type, choose(call, [{ from: ['delivery'], moment, count }]));
      return {
        chatList: [
          ...say(CHAT_TYPE_ID.BEFORE_EAT, 'open', 4),
          ...say(CHAT_TYPE_ID.EATING_START, 'crunch', 12),
        ],
      };
    }),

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
