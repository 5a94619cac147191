import { expect, it } from 'vitest';
import { EaterType } from '../../../api/enums';
import type { HotSpringBasket, HotSpringCosmetic, HotSpringFood } from '../../../api/HotSpringAPI';
import { readBaskets } from './readBaskets';

const food = (id: number, eaterType = EaterType.Pobbi, eatingType = 0) =>
  ({ id, eaterType, eatingType }) as HotSpringFood;
const { Pet, Pot } = EaterType;
const care = (applyEffect: string) => ({ id: 9, applyEffect }) as HotSpringCosmetic;

it.each<{ what: string; basket: HotSpringBasket; hasPet?: boolean; brings: number[][] }>([
  { what: 'for two eaters comes as two', basket: [food(1), food(2, Pet)], brings: [[1], [2]] },
  { what: 'for a pet that isn’t there', basket: [food(1, Pet)], hasPet: false, brings: [] },
  { what: 'with things to look at', basket: [food(1, Pot), food(2, 0, 5), food(3)], brings: [[3]] },
  { what: 'with soap', basket: care('{"type":3}'), brings: [[9]] },
  { what: 'with an unknown thing', basket: care('{"type":7}'), brings: [] },
  { what: 'with an unreadable thing', basket: care('{type'), brings: [] },
  { what: 'with a thing that does nothing', basket: care(''), brings: [] },
])('a basket $what', ({ basket, hasPet = true, brings }) => {
  const loads = readBaskets([basket], hasPet);
  const ids = loads.map(({ foods, care }) => foods?.map(({ id }) => id) ?? [care?.cosmetic.id]);
  expect(ids).toEqual(brings);
});
