import { expect, it } from 'vitest';
import { Invitation } from './Invitation';
import type { SkeweredFood } from './SkeweredFood';

it('lets the skewers that are left hop in turn, but none while one is eaten', () => {
  const hops: number[] = [];
  const fruit = {} as SkeweredFood;
  const sticks = [fruit, null, fruit].map((next, i) => ({ next, hop: () => hops.push(i) }));
  const invitation = new Invitation(sticks);
  const pass = (ms: number, isHolding: boolean) => {
    for (let i = 0; i < ms; i += 100) invitation.update(100, isHolding);
  };
  pass(10_000, true);
  pass(2000, false);
  expect(hops).toEqual([]);
  pass(4000, false);
  expect(hops).toEqual([0, 2, 0]);
});
