import { earnGems, earnMoney, type Player } from '../core/player';
import { findDecor, owns } from '../decor/wardrobe';
import { givePresent } from '../shop/shelf';
import type { Gift, MoneyGift } from './gifts';

/** Comes in place of a thing that the player has already. */
const INSTEAD: MoneyGift = { kind: 'money', amount: 2000 };

/** What the player would get now. */
export const giftFor = <Promised extends Gift>(
  player: Player,
  gift: Promised,
): Promised | MoneyGift => ('id' in gift && owns(player, gift.kind, gift.id) ? INSTEAD : gift);

/** Answers what was really given. */
export const give = (player: Player, promised: Gift, now: number): Gift => {
  const gift = giftFor(player, promised);
  if (gift.kind === 'money') earnMoney(player, gift.amount);
  else if (gift.kind === 'gem') earnGems(player, gift.amount);
  else givePresent(player, gift.kind, gift.id, now);
  return gift;
};

export const giftPicture = (gift: Gift): string => {
  if (gift.kind === 'money') return '/images/Redeem/redeemRewardMoney.webp';
  if (gift.kind === 'gem') return '/images/Redeem/redeemRewardGem.webp';
  return findDecor(gift.kind, gift.id)?.imagePath ?? '';
};
