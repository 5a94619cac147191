import { Type } from 'typebox';
import { StampEventRewardType } from '../../src/api/enums';
import type { StampCard, StampEventInfo, StampEventReward } from '../../src/api/StampEventAPI';
import { type Area, get, report } from '../core/area';
import { drawByChance } from '../core/chance';
import { earnGems, earnMoney, memory, type Player } from '../core/player';
import { refuse } from '../core/refuse';

/** The last of so many stamps brings the lucky draw. */
const STAMPS = 3;

const cardOf = memory('deliveryCard', () => ({
  stamps: 0,
  /** Finished shows without their stamp: -1 while a stamp has come before the report of its show. */
  owed: 0,
}));

/** A show has been finished. */
export const letStamp = (player: Player) => {
  cardOf(player).owed += 1;
};

const { MONEY, GEM } = StampEventRewardType;

/** From the top prize down, with how often each comes out of 100 times. */
const prizes = [
  { id: 1, type: MONEY, amount: 5000, chance: 2, picture: 'money-3' },
  { id: 2, type: GEM, amount: 30, chance: 3, picture: 'gems-3' },
  { id: 3, type: MONEY, amount: 2000, chance: 8, picture: 'money-2' },
  { id: 4, type: GEM, amount: 10, chance: 12, picture: 'gems-5' },
  { id: 5, type: MONEY, amount: 800, chance: 25, picture: 'money-2' },
  { id: 6, type: MONEY, amount: 300, chance: 30, picture: 'money-1' },
  { id: 7, type: MONEY, amount: 100, chance: 20, picture: 'money-1' },
];

const prizeRecord = ({ id, type, amount, picture }: (typeof prizes)[number]): StampEventReward => ({
  id,
  type,
  amount,
  name: `${amount} ${type === MONEY ? 'money' : 'gems'}`,
  rewardImage: `/content/shop/${picture}.webp`,
  rewardImageWidth: 1,
  rewardImageHeight: 1,
});

const file = (name: string) => `/content/delivery/${name}.webp`;
const places = (name: string) =>
  Array.from({ length: STAMPS }, (_, i) => file(`${name}-${i + 1}`)).join();

const stampEvent: StampCard = {
  id: 1,
  maxPlayCount: STAMPS,
  couponBannerImages: places('banner'),
  couponBackground: file('coupon'),
  voidStampImages: places('stamp-empty'),
  filledStampImages: places('stamp'),
  stampStick: file('stamp-stick'),
  drawScreenBg: file('draw-background'),
  drawTicketBack: file('ticket-back'),
  drawTicketFront: file('ticket-front'),
  stampEventRewards: prizes.map(prizeRecord),
};

/** One stamp for each show. Both reports travel by themselves, so either may come first. */
const takeStamp = (player: Player) => {
  const card = cardOf(player);
  if (card.owed < 0) refuse(409, 'No show has been finished');
  card.owed -= 1;
  return card;
};

const fields = { stampEventId: Type.Literal(stampEvent.id) };

export const stampCard: Area = {
  path: '/stampEvent',
  routes: [
    get('/stampEventInfoV2', {}, ({ player }): { stampEventInfo: StampEventInfo } => ({
      stampEventInfo: { stampEvent, recentUserStampPlay: { playCount: cardOf(player).stamps } },
    })),

    report('/updateUserStampPlayV2', fields, ({ player }) => {
      const card = takeStamp(player);
      // The game may not have known of the stamp before: then the next show brings the draw.
      card.stamps = Math.min(STAMPS - 1, card.stamps + 1);
      return {};
    }),

    report('/rewardStampEventV2', fields, ({ player, random }) => {
      if (cardOf(player).stamps < STAMPS - 1) refuse(409, 'The card is not full');
      takeStamp(player).stamps = 0;
      const prize = drawByChance(prizes, random);
      if (prize.type === MONEY) earnMoney(player, prize.amount);
      else earnGems(player, prize.amount);
      return { reward: prizeRecord(prize) };
    }),
  ],
};
