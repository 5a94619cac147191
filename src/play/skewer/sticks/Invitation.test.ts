import { expect, it } from 'vitest';
import { Invitation } from './Invitation';
import { GlacetteStickStatus, type StickEntity } from './StickEntity';

it('lets the skewers that are left hop in turn, but none while one is eaten', () => {
  const { Eating, REMOVED } = GlacetteStickStatus;
  const hops: number[] = [];
  const sticks = [Eating, REMOVED, Eating].map(
    (status, i) => ({ status, hop: () => hops.push(i) }) as unknown as StickEntity,
  );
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
