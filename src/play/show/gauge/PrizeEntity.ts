import { along } from '../../../engine/along';
import { GameObject } from '../../../engine/GameObject';
import type { Thrown } from '../../../engine/planFlight';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import type { Point } from '../../../platform/contract';

const SIDE = 0.13 * SCREEN_HEIGHT;
const LASTS = 2600;

/** What a full level has brought: jumps out of the gauge, shows itself on the table, and is off. */
export class PrizeEntity extends GameObject implements Thrown<string> {
  private time = 0;
  private readonly goal: Point;

  constructor(
    readonly look: string,
    private readonly from: Point,
    place: number,
    count: number,
  ) {
    super(from.x, from.y, SIDE, SIDE);
    const gap = Math.min(0.3, 0.9 / count) * SCREEN_WIDTH;
    this.goal = {
      x: SCREEN_WIDTH / 2 + (place - (count - 1) / 2) * gap,
      y: (0.53 + 0.02 * (place % 2)) * SCREEN_HEIGHT,
    };
  }

  get isOver(): boolean {
    return this.time >= LASTS;
  }

  override get place() {
    const scale = along([0.1, 0.9, 1.15, 1, 1, 1, 1, 1, 1.1, 0], this.time / LASTS);
    return { ...super.place, scaleX: scale, scaleY: scale };
  }

  override update(dt: number): void {
    this.time += dt;
    const share = Math.min(1, (4.5 * this.time) / LASTS);
    const way = 1 - (1 - share) ** 3;
    this.x = this.from.x + way * (this.goal.x - this.from.x);
    this.y = this.from.y + way * (this.goal.y - this.from.y);
    this.rotation = 6 * Math.sin(this.time / 180);
  }
}
