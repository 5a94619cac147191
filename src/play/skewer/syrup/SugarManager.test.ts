import { describe, expect, it } from 'vitest';
import { SCREEN_HEIGHT, SCREEN_WIDTH as W } from '../../../kit/layout';
import { leanOf, SugarManager, SugarManagerStatus } from './SugarManager';

/** To and fro over half a screen; returns the fruits that were coated, in order. */
const stir = (sugar: SugarManager, screens: number) => {
  const coated: (number | undefined)[] = [];
  for (let i = 0; i < screens * 2; i += 1) {
    const { coatedIdx } = sugar.stir(i % 2 === 0 ? W / 2 : 0);
    if (coatedIdx !== undefined) coated.push(coatedIdx);
  }
  return coated;
};

describe('stirring', () => {
  it('coats a fruit for every two screens of travel, from the tip upwards', () => {
    const sugar = new SugarManager(3);
    sugar.take(0);
    expect(stir(sugar, 5)).toEqual([2, 1]);
    expect(sugar.status).toBe(SugarManagerStatus.Making);
    expect(stir(sugar, 1)).toEqual([0]);
    expect(sugar.status).toBe(SugarManagerStatus.SugarCoatDone);
  });

  it('loses what was stirred towards the next fruit when the skewer is let go', () => {
    const sugar = new SugarManager(2);
    sugar.take(0);
    stir(sugar, 1);
    sugar.letGo();
    sugar.take(0);
    expect(stir(sugar, 1)).toEqual([]);
    expect(stir(sugar, 1)).toEqual([1]);
  });

  it('coats one fruit at most with one jump of the finger', () => {
    const sugar = new SugarManager(3);
    sugar.take(0);
    expect(sugar.stir(10 * W).coatedIdx).toBe(2);
    expect(sugar.coated).toBe(1);
  });
});

it('leans the skewer after the finger, within its limits', () => {
  expect(leanOf(W / 10).degrees).toBeCloseTo(6.3);
  expect(leanOf(W / 10).shift).toBeCloseTo(0.035 * W);
  expect(leanOf(-3 * W)).toEqual({ degrees: -45, shift: -0.08 * SCREEN_HEIGHT });
});
