import { EaterType, HotSpringApplyEffectType as Type } from '../../../api/enums';
import type {
  HotSpringApplyEffect,
  HotSpringBasket,
  HotSpringCosmetic,
  HotSpringFood,
} from '../../../api/HotSpringAPI';
import { EATING_WAYS } from '../../../play/table/eatingWays';

/** Something to wash with, and what it does. */
export interface Care {
  cosmetic: HotSpringCosmetic;
  effect: HotSpringApplyEffect;
}

/** What a basket brings: foods for one eater, or one thing to wash with. */
export type Load =
  { foods: readonly HotSpringFood[]; care?: never } | { care: Care; foods?: never };

/** Null for what can't be used: the basket that brings it stays away. */
const applyEffectParser = (text: string | undefined): HotSpringApplyEffect | null => {
  try {
    const effect: HotSpringApplyEffect | null = JSON.parse(text || 'null');
    return effect && effect.type in Type ? effect : null;
  } catch {
    return null;
  }
};

/** Thrown into the water at a tap. The others are rubbed on the streamer, or lie on the face. */
export const isThrown = ({ effect: { type } }: Care): boolean =>
  type === Type.BathBomb || type === Type.Floating;

const isForPet = ({ eaterType }: HotSpringFood) => eaterType === EaterType.Pet;

/** Only what somebody here can use up, or the basket would never leave. */
export const readBaskets = (baskets: readonly HotSpringBasket[], hasPet: boolean): Load[] =>
  baskets.flatMap((basket): Load[] => {
    if (Array.isArray(basket)) {
      const edible = basket.filter(({ eatingType }) => eatingType in EATING_WAYS);
      const streamers = edible.filter(({ eaterType }) => eaterType === EaterType.Pobbi);
      const pets = hasPet ? edible.filter(isForPet) : [];
      return [streamers, pets].filter(({ length }) => length > 0).map((foods) => ({ foods }));
    }
    const effect = applyEffectParser(basket.applyEffect);
    return effect ? [{ care: { cosmetic: basket, effect } }] : [];
  });
