import type { HotSpringBasket } from '../../src/api/HotSpringAPI';
import { draw } from '../core/chance';
import { cosmetics } from './cosmetics';
import { foods } from './foods';
import type { Spring } from './springs';

const find = <Thing>(things: ReadonlyMap<string, Thing>, key: string): Thing => {
  const thing = things.get(key);
  if (!thing) throw new Error(`No basket can bring ${key}`);
  return thing;
};

/**
 * The baskets of one set: foods and things to wash with take turns, and the treat for an ad comes late,
 * when the water is warm. Every basket has one eater, who is there.
 */
export const dealBaskets = (
  spring: Spring,
  hasPet: boolean,
  random: () => number,
): HotSpringBasket[] => {
  const some = (keys: readonly string[], count: number) => draw(keys, count, random);
  const eaten = some(spring.foods, 3).map((key) => find(foods, key));
  const washing = (keys: readonly string[]) =>
    some(keys, 1).map((key): HotSpringBasket => find(cosmetics, key));
  const forPet = hasPet ? some(spring.petFoods, 1).map((key) => [find(foods, key)]) : [];
  return [
    eaten.slice(0, 2),
    ...washing(spring.toRub),
    ...forPet,
    ...washing(spring.toThrow),
    eaten.slice(2),
    ...washing(spring.treats),
  ];
};
