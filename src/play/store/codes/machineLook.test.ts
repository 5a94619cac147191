import { expect, it } from 'vitest';
import { PromoRewardType } from '../../../api/enums';
import { prizeFor, readMachine } from './machineLook';

const items = ['Gem', 'gift', 'Money', 'Gem'].map((type, i) => ({ order: 9 - i, url: '', type }));

it('lets the paw take the first prize of the kind, and never a present', () => {
  const machine = readMachine(
    JSON.stringify({ items, banner: {}, modal: {}, icons: {}, itemsRelativePosition: {} }),
  );
  if (!machine) throw new Error('no machine');
  expect(machine.items.map(({ type }) => type)).toEqual(['Gem', 'Money', 'gift', 'Gem']);
  const { Gem, Money, Pet } = PromoRewardType;
  expect([Gem, Money, Pet].map((kind) => prizeFor(machine, kind))).toEqual([0, 1, -1]);
});

it.each([undefined, '', '{', '{"items":[]}'])('sees no machine in %j', (text) => {
  expect(readMachine(text)).toBe(null);
});
