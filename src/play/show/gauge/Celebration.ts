import { Sky } from '../../../engine/Sky';
import { ICON_MIDDLE } from './LevelIcon';
import { PrizeEntity } from './PrizeEntity';
import { StarEntity } from './StarEntity';

const STARS = 36;
const MOST_PRIZES = 6;

/** All that comes out of a full level: stars, and pictures of what it brings. */
export class Celebration {
  readonly stars = new Sky(STARS);
  readonly prizes = new Sky<string>(MOST_PRIZES);

  start(pictures: readonly string[]): void {
    const { x, y } = ICON_MIDDLE;
    for (let i = 0; i < STARS; i += 1) {
      this.stars.toss(new StarEntity(x, y, 0.15 - 0.5 * Math.random()), { delay: 25 * i });
    }
    const shown = pictures.slice(0, MOST_PRIZES);
    shown.forEach((picture, i) => {
      const prize = new PrizeEntity(picture, ICON_MIDDLE, i, shown.length);
      this.prizes.toss(prize, { delay: 300 + 180 * i });
    });
  }
}
