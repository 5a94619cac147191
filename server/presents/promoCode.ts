import { Type } from 'typebox';
import { PromoRewardType } from '../../src/api/enums';
import type { PromoReward, UserRedeem } from '../../src/api/PromoCodeAPI';
import { type Area, get, post } from '../core/area';
import { memory, type Player } from '../core/player';
import { refuse } from '../core/refuse';
import { translations, type Words, wordsFor } from '../core/words';
import { findDecor, rewardRecords } from '../decor/wardrobe';
import { codes, type Gift, redeemGifts } from './gifts';
import { giftPicture, give } from './give';

const takenOf = memory('gifts', () => ({
  codes: [] as string[],
  redeemed: [] as number[],
  /** When codes were entered that don't exist, within the last minute. */
  guesses: [] as number[],
}));

/** Enough for whoever mistypes, too few for whoever tries out all words. */
const GUESSES_IN_A_MINUTE = 10;

/** The game numbers the kinds of what a code gives, and names those of the redeem entries. */
const KINDS = {
  money: { itemType: PromoRewardType.Money, type: 'Money' },
  character: { itemType: PromoRewardType.Character, type: 'Character' },
  background: { itemType: PromoRewardType.Background, type: 'Background' },
  desk: { itemType: PromoRewardType.Desk, type: 'Desk' },
  deskItem: { itemType: PromoRewardType.DeskItem, type: 'DeskItem' },
  pet: { itemType: PromoRewardType.Pet, type: 'Pet' },
  gem: { itemType: PromoRewardType.Gem, type: 'Gem' },
} as const satisfies Record<Gift['kind'], object>;

const thingIn = (gift: Gift) => ('id' in gift ? findDecor(gift.kind, gift.id) : undefined);
const amountOf = (gift: Gift) => ('amount' in gift ? gift.amount : 1);

const redeemRecord = (id: number, name: Words, gift: Gift): UserRedeem => ({
  id,
  redeemItem: {
    type: KINDS[gift.kind].type,
    amount: amountOf(gift),
    name: name.en,
    imagePath: giftPicture(gift),
    redeemItemTranslations: translations(name, 'name'),
  },
});

const promoReward = (player: Player, gift: Gift): PromoReward => ({
  id: 1,
  itemType: KINDS[gift.kind].itemType,
  amount: amountOf(gift),
  itemName: wordsFor(thingIn(gift)?.name ?? { en: '' }, player.languageCode),
  rewardImage: giftPicture(gift),
  rewardBackgroundImage: '/images/FanSign/rewardEffect.webp',
});

export const promoCode: Area = {
  path: '/promoCode',
  routes: [
    get('/redeem', {}, ({ player }) => ({
      userRedeemList: redeemGifts
        .filter(({ id }) => !takenOf(player).redeemed.includes(id))
        .map(({ id, name, gift }) => redeemRecord(id, name, gift)),
    })),

    post('/redeem/receive', { id: Type.Integer() }, ({ player, input, now }) => {
      const { redeemed } = takenOf(player);
      const entry = redeemGifts.find(({ id }) => id === input.id);
      if (!entry || redeemed.includes(entry.id)) return refuse(409, 'Nothing waits under this id');
      redeemed.push(entry.id);
      const gift = give(player, entry.gift, now);
      const thing = thingIn(gift);
      return thing && 'id' in gift ? { rewardItem: rewardRecords[gift.kind](thing) } : {};
    }),

    post('/assign', { code: Type.String({ maxLength: 15 }) }, ({ player, input, now }) => {
      const refused = (statusMsg: string) => ({ statusCode: 400, statusMsg });
      const taken = takenOf(player);
      const { codes: used } = taken;
      taken.guesses = taken.guesses.filter((at) => at > now - 60_000 && at <= now);
      if (taken.guesses.length >= GUESSES_IN_A_MINUTE) return refuse(429, 'Too many wrong codes');
      const wanted = input.code.trim().toUpperCase();
      const entry = codes.find(({ code }) => code === wanted);
      if (!entry) {
        taken.guesses.push(now);
        return refused('PromoCodeNotFound');
      }
      if (used.includes(entry.code)) return refused('PromoCodeAlreadyAssigned');
      if (entry.until && now >= Date.parse(entry.until)) return refused('PromoCodeExpired');
      used.push(entry.code);
      return { statusCode: 200, data: [promoReward(player, give(player, entry.gift, now))] };
    }),
  ],
};
