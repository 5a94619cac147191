import { Type } from 'typebox';
import type { HotSpringBasket } from '../../src/api/HotSpringAPI';
import { type Area, get, post, report } from '../core/area';
import { earnMoney, memory, type Player, payMoney } from '../core/player';
import { refuse } from '../core/refuse';
import { countPlay, takeTurn } from '../core/shows';
import { translations } from '../core/words';
import { noteDone } from '../quest/progress';
import { cosmetics } from './cosmetics';
import { dealBaskets } from './dealBaskets';
import { foods } from './foods';
import { infoOf, type Spring, springs } from './springs';

/** Rewards may come late, after the next set has been dealt. */
const REMEMBERED = 40;

const springOf = memory('spring', () => ({
  bought: [] as number[],
  /** What the baskets brought and hasn't been paid: "food 3". */
  unpaid: [] as string[],
  /** Nothing of the newest set has been used. */
  isUntouched: false,
}));

const hotSpringId = Type.Integer();

const find = (id: number): Spring =>
  springs.find((spring) => spring.id === id) ?? refuse(404, 'No such spring');

const isOpenFor = (player: Player, { id, price }: Spring) =>
  price === 0 || springOf(player).bought.includes(id);

const visit = (player: Player, id: number): Spring => {
  const spring = find(id);
  return isOpenFor(player, spring) ? spring : refuse(403, 'Nobody has bought a ticket');
};

const itemsOf = (baskets: readonly HotSpringBasket[]) =>
  baskets.flatMap((basket) =>
    Array.isArray(basket) ? basket.map(({ id }) => `food ${id}`) : `cosmetic ${basket.id}`,
  );

export const spring: Area = {
  path: '/hotSpring',
  routes: [
    get('/', {}, ({ player }) => ({
      hotSpringList: springs.map(({ id, name, price, picture }) => ({
        id,
        name: name.en,
        hotSpringTranslations: translations(name, 'name'),
        price,
        thumbnailImage: ['card', 'detail']
          .map((view) => `/content/spring/${picture}-${view}.webp`)
          .join(),
      })),
      userHotSpringList: springOf(player).bought.map((id) => ({ hotSpringId: id })),
    })),

    get('/hotSpringInfo', { hotSpringId }, ({ player, input }) => ({
      hotSpringInfo: infoOf(visit(player, input.hotSpringId)),
    })),

    get(
      '/basketsV2',
      { hotSpringId, isInitial: Type.Boolean() },
      ({ player, input, random, now }) => {
        const spring = visit(player, input.hotSpringId);
        const baskets = dealBaskets(spring, player.worn.pet > 0, random);
        // More sets than anybody can use up are for fun.
        if (takeTurn(player, now)) {
          const memory = springOf(player);
          memory.unpaid = [...memory.unpaid, ...itemsOf(baskets)].slice(-REMEMBERED);
          memory.isUntouched = true;
        }
        return { baskets };
      },
    ),

    post('/buy', { hotSpringId }, ({ player, input }) => {
      const spring = find(input.hotSpringId);
      if (isOpenFor(player, spring)) return {};
      if (!payMoney(player, spring.price)) return refuse(402, 'Not enough money');
      springOf(player).bought.push(spring.id);
      return {};
    }),

    report(
      '/rewardBasketItem',
      { basketItemId: Type.Integer(), type: Type.Enum(['food', 'cosmetic']) },
      ({ player, input, now }) => {
        const { basketItemId, type } = input;
        const memory = springOf(player);
        const index = memory.unpaid.indexOf(`${type} ${basketItemId}`);
        const items = [...(type === 'food' ? foods : cosmetics).values()];
        const item = items.find(({ id }) => id === basketItemId);
        if (index < 0 || !item) return refuse(400, 'No basket has brought this');
        memory.unpaid.splice(index, 1);
        earnMoney(player, item.rewardAmount);
        noteDone(player, 'hotSpring', type, [basketItemId]);
        if (memory.isUntouched) {
          memory.isUntouched = false;
          noteDone(player, 'hotSpring', 'play');
          countPlay(player, 'hotSpring', now);
        }
        return {};
      },
    ),
  ],
};
