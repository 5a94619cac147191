import { draw } from '../../../engine/draw';
import { Sky } from '../../../engine/Sky';
import type { Point } from '../../../platform/contract';
import { Beat } from '../../../play/grill/Beat';
import { Smoke } from '../../../play/grill/particles/Smoke';

const INTERVAL = 1500;
const CHANCE = 0.3;

/** A place where it may rise, and how large what lies there is. */
export interface Hot {
  at: Point;
  size: number;
}

/** What comes off the grill still steams. */
export class Steam {
  readonly sky = new Sky(50);
  private readonly beat = new Beat();

  update(dt: number, table: { readonly hot: readonly Hot[] }): void {
    if (this.beat.due(dt, INTERVAL) === 0) return;
    for (const { at, size } of table.hot) {
      if (Math.random() < CHANCE) this.sky.toss(new Smoke(at, size), { delay: draw(0, INTERVAL) });
    }
  }
}
