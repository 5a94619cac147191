import { GameObject } from '../../../engine/GameObject';
import type { Thrown } from '../../../engine/planFlight';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';

/** One hop: so many ms, so far to the left, and so high. */
const HOP = 200;
const STRIDE = 0.2 * SCREEN_WIDTH;
const LEAP = 0.05 * SCREEN_HEIGHT;

/** Nobody knows who comes first. */
const DELAYS = [1100, 2300, 500, 1700];

const sizeOf = (index: number) => (index < 2 ? 0.35 : 0.4) * SCREEN_HEIGHT;
const topOf = (index: number) => (index < 2 ? 0.4 : 0.49) * SCREEN_HEIGHT;

/** Hops across the stage from right to left. The first two go behind the others. */
export class WalkingDeadEffectItem extends GameObject implements Thrown {
  /** In ms. */
  readonly delay: number;
  private readonly ground = this.y;
  private readonly start = this.x;
  private time = 0;

  constructor(
    readonly look: string,
    index: number,
  ) {
    const height = sizeOf(index);
    const width = (height * 363) / 409;
    super(SCREEN_WIDTH + width / 2, topOf(index) + height / 2, width, height);
    this.delay = DELAYS[index] ?? 0;
  }

  get isOver(): boolean {
    return this.x <= -this.width / 2;
  }

  override update(dt: number): void {
    this.time += dt;
    const hops = Math.floor(this.time / HOP);
    // Fastest at the ground, slowest where it turns.
    const sway = 2 * ((this.time % HOP) / HOP) - 1;
    this.x = this.start - STRIDE * (hops + 0.5 + 0.5 * Math.sign(sway) * sway ** 2);
    this.y = this.ground - LEAP * (1 - sway ** 2);
  }
}
