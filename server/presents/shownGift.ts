import { PromoRewardType } from '../../src/api/enums';
import type { DecorKind } from '../core/player';
import { fill, type Words } from '../core/words';
import { findDecor } from '../decor/wardrobe';
import type { Gift } from './gifts';

const TYPES = {
  money: PromoRewardType.Money,
  character: PromoRewardType.Character,
  background: PromoRewardType.Background,
  desk: PromoRewardType.Desk,
  deskItem: PromoRewardType.DeskItem,
  pet: PromoRewardType.Pet,
  gem: PromoRewardType.Gem,
} as const satisfies Record<Gift['kind'], PromoRewardType>;

const DECOR: DecorKind[] = ['character', 'background', 'desk', 'deskItem', 'pet'];

/** The more money, the higher its heap. */
const heapOf = (amount: number) => (amount < 500 ? 1 : amount < 1000 ? 2 : 3);

/** A present on a calendar: what it is, how it looks and what it is called. */
export const shownGift = (gift: Gift) => {
  const type = TYPES[gift.kind];
  if (gift.kind === 'money') {
    const { amount } = gift;
    const name = fill({ en: '{amount} Money', ko: '{amount} 머니' }, 'amount', { en: `${amount}` });
    return { type, amount, itemId: 0, name, picture: `/content/shop/money-${heapOf(amount)}.webp` };
  }
  if (gift.kind === 'gem') {
    const { amount } = gift;
    const name: Words = { en: `${amount} Gems`, ko: `보석 ${amount}개` };
    const heap = Math.min(amount, 3);
    return { type, amount, itemId: 0, name, picture: `/content/shop/gems-${heap}.webp` };
  }
  const thing = findDecor(gift.kind, gift.id);
  return {
    type,
    amount: 0,
    itemId: gift.id,
    name: thing?.name ?? { en: '' },
    picture: thing?.thumbnail ?? thing?.imagePath ?? '',
  };
};

/** The thing behind such a type and id. */
export const thingOf = (type: PromoRewardType, id: number) => {
  const kind = DECOR.find((one) => TYPES[one] === type);
  return kind && findDecor(kind, id);
};
