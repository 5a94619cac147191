import { expect, it } from 'vitest';
import { TwoSides } from './TwoSides';

const seen = (sides: TwoSides<string>) => sides.pictures[sides.seen];

it('shows the next picture when it has loaded, and of two wishes the later one', () => {
  const sides = new TwoSides('calm');
  sides.ask('open');
  sides.ask('bite');
  sides.load(1, 'open');
  expect(seen(sides)).toBe('calm');
  sides.load(1, 'bite');
  expect(seen(sides)).toBe('bite');
});

it('shows at once what is still there from before', () => {
  const sides = new TwoSides('calm');
  sides.load(0, 'calm');
  sides.ask('bite');
  sides.load(1, 'bite');
  sides.ask('calm');
  expect(seen(sides)).toBe('calm');
});

it('stays with a picture that is wanted again before another one has come', () => {
  const sides = new TwoSides('calm');
  sides.ask('bite');
  sides.ask('calm');
  sides.load(1, 'bite');
  expect(seen(sides)).toBe('calm');
});
