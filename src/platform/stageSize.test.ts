import { expect, it } from 'vitest';
import { frameOf, intoFrame, stageFor } from './stageSize';

it.each([
  ['a phone', [390, 844], [390, 844]],
  ['a narrow one', [320, 800], [320, 800]],
  ['a low one', [360, 640], [375.1875, 667]],
  ['a low and wide one', [375, 553], [375.1875, 667]],
  ['one that lies on its side', [844, 390], [375.1875, 667]],
  ['a desktop', [1280, 800], [450, 800]],
  ['a tablet', [768, 1024], [576, 1024]],
])('lays the stage out for %s', (_, [width = 0, height = 0], [stageWidth, stageHeight]) => {
  expect(stageFor({ width, height })).toEqual({ width: stageWidth, height: stageHeight });
});

it('keeps a stage whole and in the middle of a window that has turned', () => {
  const stage = { width: 375, height: 750 };
  const upright = frameOf(stage, { width: 750, height: 1600 });
  expect(upright).toEqual({ scale: 2, left: 0, top: 50 });
  const lying = frameOf(stage, { width: 1000, height: 375 });
  expect(lying).toEqual({ scale: 0.5, left: 406.25, top: 0 });
  expect(intoFrame(lying, { x: 500, y: 375 })).toEqual({ x: 187.5, y: 750 });
});
