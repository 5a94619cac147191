import { along } from '../../engine/along';
import { GameObject } from '../../engine/GameObject';
import type { Thrown } from '../../engine/planFlight';
import { SCREEN_HEIGHT } from '../../kit/layout';
import type { Point } from '../../platform/contract';
import { TYCOON_IMAGE_SIZE } from './bakeryLayout';

const SIDE = 0.6 * TYCOON_IMAGE_SIZE.foodButtonImage.width;

/** In ms: from a tray to whoever gets it. */
const FLIES = 260;
const GRAVITY = 0.0000045 * SCREEN_HEIGHT;

abstract class ThrownFood extends GameObject implements Thrown<string> {
  protected age = 0;

  constructor(
    readonly look: string,
    private readonly from: Point,
    private readonly to: Point,
  ) {
    super(from.x, from.y, SIDE, SIDE);
  }

  abstract get isOver(): boolean;

  override update(dt: number): void {
    this.age += dt;
    const { from, to } = this;
    const share = Math.min(1, this.age / FLIES);
    this.x = from.x + share * (to.x - from.x);
    this.y = from.y + share * (to.y - from.y) - 0.05 * SCREEN_HEIGHT * Math.sin(Math.PI * share);
  }
}

/** Into the customer's bag, where it vanishes. */
export class ServedFood extends ThrownFood {
  get isOver(): boolean {
    return this.age >= FLIES;
  }

  override update(dt: number): void {
    super.update(dt);
    const share = this.age / FLIES;
    this.width = SIDE * along([1, 1.1, 0.6], share);
    this.height = this.width;
    this.opacity = along([1, 1, 1, 0], share);
  }
}

/** Right on the nose, from where it tumbles down. */
export class WrongFood extends ThrownFood {
  private readonly side = Math.random() < 0.5 ? -1 : 1;
  private fall = -0.0007 * SCREEN_HEIGHT;

  get isOver(): boolean {
    return this.y > SCREEN_HEIGHT + SIDE;
  }

  override update(dt: number): void {
    if (this.age < FLIES) {
      super.update(dt);
      return;
    }
    this.x += this.side * 0.00022 * SCREEN_HEIGHT * dt;
    this.fall += GRAVITY * dt;
    this.y += this.fall * dt;
    this.rotation += this.side * 0.55 * dt;
  }
}
