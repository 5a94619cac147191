import { GameObject } from '../../../engine/GameObject';
import type { Thrown } from '../../../engine/planFlight';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import type { Point, Size } from '../../../platform/contract';

const FALL = 600;
const LIFT = 300;

const glide = (part: number) => part * part * (3 - 2 * part);

/** From the shelf into the cart: sideways first, then down faster and faster. */
export class FallingPackage extends GameObject implements Thrown<string> {
  private time = 0;

  /** Both places with their upper left corner. */
  constructor(
    readonly look: string,
    private readonly from: Point & Size,
    private readonly to: Point & Size,
  ) {
    super(from.x + from.width / 2, from.y + from.height / 2, from.width, from.height);
  }

  get isOver(): boolean {
    return this.time >= FALL;
  }

  override update(dt: number): void {
    this.time += dt;
    const part = glide(Math.min(1, this.time / FALL));
    const { from, to } = this;
    this.width = from.width + part * (to.width - from.width);
    this.height = from.height + part * (to.height - from.height);
    this.x = from.x + part * (to.x - from.x) + this.width / 2;
    this.y = from.y + part * part * (to.y - from.y) + this.height / 2;
  }
}

/** Out of the cart and away. */
export class LiftedPackage extends GameObject implements Thrown<string> {
  constructor(
    readonly look: string,
    { x, y, width, height }: Point & Size,
  ) {
    super(x + width / 2, y + height / 2, width, height);
  }

  get isOver(): boolean {
    return this.opacity <= 0;
  }

  override update(dt: number): void {
    this.opacity = Math.max(0, this.opacity - dt / LIFT);
    this.y -= (0.1 * SCREEN_HEIGHT * dt) / LIFT;
  }
}
