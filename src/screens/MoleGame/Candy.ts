import { along } from '../../engine/along';
import { GameObject } from '../../engine/GameObject';
import type { Thrown } from '../../engine/planFlight';
import { SCREEN_HEIGHT } from '../../kit/layout';

const HEIGHT = 0.19 * SCREEN_HEIGHT;

/** In ms, to pop up, and as long again to fly away. */
const POPS = 500;

/** Jumps out of the pumpkin, stands for a moment, and flies off over the top. */
export class Candy extends GameObject implements Thrown {
  private age = 0;
  private readonly start: number;

  constructor(
    x: number,
    y: number,
    readonly look: string,
  ) {
    super(x, y, HEIGHT / 2, HEIGHT);
    this.start = y;
    this.opacity = 0;
    this.rotation = 24 * Math.random() - 12;
  }

  override update(dt: number): void {
    this.age += dt;
    const popped = this.age / POPS;
    this.height = HEIGHT * along([0.01, 0.6, 1.2, 1], popped);
    this.width = this.height / 2;
    this.opacity = Math.min(1, 2 * popped);
    this.y = this.start - Math.max(0, popped - 1) ** 2 * SCREEN_HEIGHT;
  }

  get isOver(): boolean {
    return this.age >= 2 * POPS;
  }
}
