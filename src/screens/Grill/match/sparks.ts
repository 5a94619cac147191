import { draw, drawOne } from '../../../engine/draw';
import type { Sky } from '../../../engine/Sky';
import { SCREEN_HEIGHT as H } from '../../../kit/layout';
import type { Point } from '../../../platform/contract';
import { Bit, type Leap } from '../../../play/grill/particles/Bit';

const leap = (heading: number, speed: number, life: number): Leap => ({
  vx: speed * H * Math.cos(heading),
  vy: speed * H * Math.sin(heading),
  gravity: 0.25 * H,
  drag: 1,
  life,
  spin: draw(-180, 180),
  fadesFrom: 0.55,
  endSize: 0.5,
});

/** Where a head scratches along the box. */
export const strikeSparks = (
  sky: Sky,
  at: Point,
  looks: readonly string[],
  count: number,
): void => {
  for (let spark = 0; spark < count; spark++) {
    const size = draw(0.01, 0.026) * H;
    const flight = leap(draw(0, 2 * Math.PI), draw(0.15, 0.35), draw(220, 420));
    sky.toss(new Bit(at, size, drawOne(looks) ?? '', flight));
  }
};

/** What a flame sends up, `wild` when it has just caught. */
export const flameSparks = (
  sky: Sky,
  { x, y }: Point,
  looks: readonly string[],
  wild = 1,
): void => {
  const count = Math.floor(draw(1, 3) * wild);
  for (let spark = 0; spark < count; spark++) {
    const from = { x: x + draw(-5, 5), y: y + draw(-5, 5) };
    const up = -Math.PI / 2 + wild * draw(-0.45, 0.45);
    const flight = { ...leap(up, draw(0.3, 0.5), draw(400, 650)), gravity: -0.05 * H };
    sky.toss(new Bit(from, draw(0.018, 0.03) * H, drawOne(looks) ?? '', flight));
  }
};
