import { earnGems, earnMoney, type Player } from '../core/player';
import { findDecor, giveDecor } from '../decor/wardrobe';
import type { Gift } from './gifts';

/** Comes in place of a thing that the player has already. */
const INSTEAD: Gift = { kind: 'money', amount: 1000 };

/** Answers what was really given. */
export const give = (player: Player, gift: Gift, now: number): Gift => {
  if (gift.kind === 'money') earnMoney(player, gift.amount);
  else if (gift.kind === 'gem') earnGems(player, gift.amount);
  else if (!giveDecor(player, gift.kind, gift.id, now)) return give(player, INSTEAD, now);
  return gift;
};

export const giftPicture = (gift: Gift): string => {
  if (gift.kind === 'money') return '/images/Redeem/redeemRewardMoney.png';
  if (gift.kind === 'gem') return '/images/Redeem/redeemRewardGem.png';
  return findDecor(gift.kind, gift.id)?.imagePath ?? '';
};
