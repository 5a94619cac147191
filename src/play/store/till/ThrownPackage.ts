import { GameObject } from '../../../engine/GameObject';
import type { Thrown } from '../../../engine/planFlight';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';

const DOWN = 450;
const GRAVITY = 0.00098;

/** Up and to the right out of the hand, then down past the edge, spinning. */
export class ThrownPackage extends GameObject implements Thrown<string> {
  private fall = 0;

  constructor(
    readonly look: string,
    { x, y, width, height }: GameObject,
  ) {
    super(x, y, width, height);
    this.degree = 300 + 30 * Math.random();
    this.speed = 0.0015 * SCREEN_HEIGHT;
  }

  get isOver(): boolean {
    return this.x > SCREEN_WIDTH + this.width || this.y > SCREEN_HEIGHT + this.height;
  }

  override update(dt: number): void {
    super.update(dt);
    this.degree = Math.min(DOWN, this.degree + 0.23 * dt);
    this.rotation = Math.min(270, this.rotation + 0.34 * dt);
    this.fall += GRAVITY * dt;
    this.y += this.fall * dt;
  }
}
