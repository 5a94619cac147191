import type { Sky } from '../../../engine/Sky';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import { EmojiEntity } from '../../../play/table/flying';

const HEIGHT = 0.3 * SCREEN_HEIGHT;

/** Rises from a lower corner: inwards at first, and then straight up. */
export class BallonEntity extends EmojiEntity {
  constructor(picture: string, isLeft: boolean) {
    const inwards = 10 + 30 * Math.random();
    const sway = 40 * Math.random() - 20;
    super(picture, {
      x: (isLeft ? 0.05 : 0.95) * SCREEN_WIDTH,
      y: SCREEN_HEIGHT,
      degree: isLeft ? inwards : 180 - inwards,
      upwards: (isLeft ? -90 : 270) + sway,
      fadeFrom: 0.2 * SCREEN_HEIGHT,
      end: 0.1 * SCREEN_HEIGHT,
    });
    this.width = HEIGHT / 2;
    this.height = HEIGHT;
  }
}

/** Each picture is there so often on either side, but the last pair stays on the ground. */
const SETS = 3;
export const MOST_PAIRS = 20;

/** A pair of balloons every 100 ms, as many as there are. */
export const fireBalloons = (sky: Sky<string>, pictures: readonly string[]) => {
  const pairs = Math.min(MOST_PAIRS, SETS * pictures.length - 1);
  for (let i = 0; i < pairs; i += 1) {
    const picture = pictures[i % pictures.length] ?? '';
    for (const isLeft of [true, false])
      sky.toss(new BallonEntity(picture, isLeft), { delay: 100 * (i + 1) });
  }
};
