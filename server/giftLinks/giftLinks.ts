import { randomInt } from 'node:crypto';
import { Type } from 'typebox';
import type { KitchenFruit } from '../../src/api/KitchenInfo';
import { type Area, post } from '../core/area';
import { earnMoney, type Player } from '../core/player';
import type { Records } from '../core/Records';
import { refuse } from '../core/refuse';
import { today } from '../core/today';
import { fruits } from '../kitchen/fruits';
import { fruitRecord } from '../kitchen/kitchen';
import { noteDone } from '../quest/progress';
import { Skewer } from '../show/Skewer';
import { showOf } from '../show/showOf';
import { friendsGifts } from './friendsGifts';

const FIRST_OF_THE_DAY = 1000;

interface Gift {
  from: number;
  skewer: number[];
  /** Who began to eat it. Until their show is reported they may begin again. */
  openedBy?: number;
  eaten: boolean;
}

const recordOf = (gifticonId: number) => `gifts/${gifticonId}`;

/** The show with it was reported. */
export const closeGift = (records: Records, name: string) =>
  records.alone(name, async () => {
    const gift = await records.read<Gift>(name);
    if (gift) await records.write(name, { ...gift, eaten: true });
  });

const fruitRecords = (player: Player, skewer: number[]): KitchenFruit[] =>
  skewer.flatMap((id) => {
    const fruit = fruits.find((each) => each.id === id);
    return fruit ? [fruitRecord(player, fruit)] : [];
  });

/** Skewers that players send to one another as a link. */
export const giftLinks: Area = {
  path: '/user',
  routes: [
    post('/makeDeepLinkFruit', { fruitIdList: Skewer }, async ({ player, input, now, records }) => {
      const skewer = input.fruitIdList;
      if (fruitRecords(player, skewer).length < skewer.length) refuse(400, 'No such fruit');
      // Fifteen digits that nobody guesses: whoever has the number may eat the gift.
      const gifticonId = 1e14 + randomInt(2 ** 47);
      const gift: Gift = { from: player.uid, skewer, eaten: false };
      await records.write(recordOf(gifticonId), gift);

      const { times, count } = today(player, now);
      if (times('giftLink') === 0) earnMoney(player, FIRST_OF_THE_DAY);
      count('giftLink');
      noteDone(player, 'glacette', 'gift');
      return { gifticonId };
    }),

    post(
      '/getDeepLinkFruit',
      { gifticonId: Type.Integer({ minimum: 1, maximum: 1e15 }) },
      ({ player, input, records }) => {
        const friends = friendsGifts[input.gifticonId];
        if (friends) return { statusCode: 200, fruitList: fruitRecords(player, friends) };
        const name = recordOf(input.gifticonId);
        return records.alone(name, async () => {
          const gift = await records.read<Gift>(name);
          if (!gift) return refuse(404, 'No such gift');
          const fruitList = fruitRecords(player, gift.skewer);
          if (gift.from === player.uid) return { statusCode: 512, fruitList };
          const { openedBy = player.uid } = gift;
          if (gift.eaten || openedBy !== player.uid) return { statusCode: 513, fruitList };
          await records.write(name, { ...gift, openedBy });
          showOf(player).gift = name;
          return { statusCode: 200, fruitList };
        });
      },
    ),
  ],
};
