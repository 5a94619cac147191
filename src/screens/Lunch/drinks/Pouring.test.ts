import { expect, it } from 'vitest';
import { Pouring } from './Pouring';

const FRAME = 10;

/** Holds the cup and lets go again, so many ms each. */
const pour = (...times: number[]) => {
  const said: string[] = [];
  const cup = new Pouring({
    onClick: () => said.push('click'),
    onFlow: (isOn) => said.push(isOn ? 'flow' : 'stop'),
    onFull: () => said.push('full'),
    onEnd: () => said.push('end'),
  });
  times.forEach((time, i) => {
    if (i % 2) cup.release();
    else cup.press();
    for (let left = time; left > 0; left -= FRAME) cup.update(FRAME);
  });
  return { cup, said };
};

it.each([
  { name: 'one long hold fills it', times: [2200], filled: 1 },
  { name: 'a hold that is a frame shorter doesn’t', times: [2190], filled: 0.995 },
  { name: 'several holds add up', times: [1200, 300, 1200], filled: 1 },
  { name: 'a tap only clicks', times: [150, 500], filled: 0 },
])('$name', ({ times, filled }) => {
  expect(pour(...times).cup.filled).toBeCloseTo(filled);
});

it('runs while it is held at the tap, and ends once', () => {
  expect(pour(100, 200).said).toEqual(['click']);
  expect(pour(700, 500, 1800, 2000, 500).said).toEqual([
    'click',
    'flow',
    'stop',
    'click',
    'flow',
    'stop',
    'full',
    'end',
  ]);
});
