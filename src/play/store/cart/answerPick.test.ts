import { expect, it } from 'vitest';
import { fakeStoreFood } from '../../../../test/fakeStoreFood';
import { ConvenienceFoodSizeType, EaterType, StoreEatingType } from '../../../api/enums';
import { answerPick } from './answerPick';

const food = fakeStoreFood();
const cake = fakeStoreFood({ sizeType: ConvenienceFoodSizeType.Big, price: 999 });
const bone = fakeStoreFood({ eaterType: EaterType.Pet });
const five = Array(5).fill(food);

it.each([
  { name: 'with the last of the money', pick: fakeStoreFood({ price: 20 }), answer: 'taken' },
  { name: 'for one more than there is', pick: fakeStoreFood({ price: 21 }), answer: 'too dear' },
  { name: 'as the sixth food', picked: five, pick: food, answer: 'full' },
  { name: 'beside a big one', picked: [cake], pick: food, answer: 'big inside' },
  { name: 'big, into a full cart and without money', picked: five, pick: cake, answer: 'taken' },
  { name: 'for a pet that is there', pick: fakeStoreFood({ ...bone, price: 1 }), answer: 'taken' },
  {
    name: 'for no pet, before all else',
    picked: five,
    hasPet: false,
    pick: bone,
    answer: 'no pet',
  },
  {
    name: 'that nobody eats',
    pick: fakeStoreFood({ eatingType: StoreEatingType.Inedible }),
    answer: 'ignored',
  },
])('a food $name is $answer', ({ pick, answer, picked = [food, food], hasPet = true }) => {
  expect(answerPick(pick, { picked, hasPet, money: 100, limit: 5 })).toBe(answer);
});
