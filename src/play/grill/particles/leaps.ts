import { draw } from '../../../engine/draw';
import type { Leap } from './Bit';

/** Fat leaps off in a ring, and is gone at once. */
export const leapOfFat = (heading: number, intensity: number): Leap => {
  const speed = draw(190, 320) * intensity * draw(0.75, 1.25);
  return {
    vx: Math.cos(heading) * speed,
    vy: Math.sin(heading) * speed,
    gravity: 0,
    drag: draw(3.8, 6.2),
    life: draw(600, 1000),
    spin: 0,
    fadesFrom: 0.55,
    endSize: 1,
  };
};

/** Popcorn is thrown up, turns and falls. */
export const leapOfPopcorn = (intensity: number): Leap => ({
  vx: draw(-90, 90) * intensity,
  vy: -draw(140, 220) * intensity,
  gravity: draw(380, 520) * (0.7 + 0.6 * intensity),
  drag: draw(1.6, 2.4),
  life: draw(900, 1500),
  spin: draw(-420, 420),
  fadesFrom: draw(0.55, 0.75),
  endSize: 1,
});

/** What a coloured fire throws about when it bewitches a food of this size. */
export const leapOfMagic = (size: number): Leap => {
  const reach = 150 + 1.5 * size;
  const heading = draw(0, 2 * Math.PI);
  const speed = draw(reach / 2, reach);
  return {
    vx: Math.cos(heading) * speed,
    vy: Math.sin(heading) * speed - draw(100, 200),
    gravity: draw(150, 250),
    drag: draw(1.5, 3),
    life: draw(800, 1400),
    spin: draw(-400, 400),
    fadesFrom: draw(0.5, 0.7),
    endSize: 0.7,
  };
};
