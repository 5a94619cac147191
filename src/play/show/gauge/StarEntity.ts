import { GameObject } from '../../../engine/GameObject';
import type { Thrown } from '../../../engine/planFlight';
import { ImageAssets } from '../../../kit/ImageAssets';
import { SCREEN_HEIGHT } from '../../../kit/layout';

const GRAVITY = (0.0012 * SCREEN_HEIGHT) / 1000;
const LIFE = 1200;

/** Shoots up out of a full gauge, and falls. */
export class StarEntity extends GameObject implements Thrown {
  readonly look = ImageAssets.grillingSparkle;
  private time = 0;
  private readonly drift = (Math.random() - 0.75) * 0.0006 * SCREEN_HEIGHT;
  private rise = (0.0007 + 0.0007 * Math.random()) * SCREEN_HEIGHT;

  constructor(x: number, y: number) {
    const side = (0.02 + 0.025 * Math.random()) * SCREEN_HEIGHT;
    super(x, y, side, side);
  }

  get isOver(): boolean {
    return this.time >= LIFE;
  }

  override update(dt: number): void {
    this.time += dt;
    this.x += this.drift * dt;
    this.y -= this.rise * dt;
    this.rise -= GRAVITY * dt;
    this.rotation += 0.2 * dt;
    this.opacity = Math.max(0, Math.min(1, 3 - (3 * this.time) / LIFE));
  }
}
