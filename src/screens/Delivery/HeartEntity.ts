import { GameObject } from '../../engine/GameObject';
import type { Thrown } from '../../engine/planFlight';
import { ImageAssets } from '../../kit/ImageAssets';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';
import type { Placement } from '../../platform/contract';

const PICTURES = [
  ImageAssets.deliveryHeart1,
  ImageAssets.deliveryHeart2,
  ImageAssets.deliveryHeart3,
] as const;

/** Where hearts come from: the middle of their button. */
export const HEART_SOURCE = { x: SCREEN_WIDTH - 0.08 * SCREEN_HEIGHT, y: 0.9 * SCREEN_HEIGHT };

const FADE_FROM = 0.6 * SCREEN_HEIGHT;
const END = 0.4 * SCREEN_HEIGHT;

/** Sways up along the right edge, and grows on its way. */
export class HeartEntity extends GameObject implements Thrown {
  readonly look = PICTURES[Math.floor(PICTURES.length * Math.random())] ?? PICTURES[0];
  private scale = 0.5;

  constructor() {
    super(HEART_SOURCE.x, HEART_SOURCE.y, 0.07 * SCREEN_HEIGHT, 0.07 * SCREEN_HEIGHT);
    this.degree = 255 + 30 * Math.random();
    this.speed = 0.0001 * SCREEN_WIDTH + 0.1 * Math.random();
  }

  get isOver(): boolean {
    return this.y < END;
  }

  override get place(): Placement {
    return { ...super.place, scaleX: this.scale, scaleY: this.scale };
  }

  override update(dt: number): void {
    super.update(dt);
    this.speed += 0.0006 * dt;
    this.scale = Math.min(1, this.scale + 0.0005 * dt);
    if (this.y < FADE_FROM) this.opacity = Math.max(0, this.opacity - 0.003 * dt);
  }
}
