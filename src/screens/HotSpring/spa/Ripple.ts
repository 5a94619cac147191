import { along } from '../../../engine/along';
import { GameObject } from '../../../engine/GameObject';
import type { Thrown } from '../../../engine/planFlight';
import { ImageAssets } from '../../../kit/ImageAssets';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import type { Placement, Point } from '../../../platform/contract';

const LASTS = 1100;
const SIZE = 0.13 * SCREEN_HEIGHT;

/** A ring that widens on the water and is gone. */
export class Ripple extends GameObject implements Thrown {
  readonly look = ImageAssets.hotSpringRipple;
  private age = 0;

  constructor({ x, y }: Point) {
    super(x, y, SIZE, SIZE / 2);
  }

  get isOver(): boolean {
    return this.age >= LASTS;
  }

  override get place(): Placement {
    const scale = along([0.15, 0.6, 0.85, 1], this.age / LASTS);
    return { ...super.place, scaleX: scale, scaleY: scale };
  }

  override update(dt: number): void {
    this.age += dt;
    this.opacity = along([0.9, 0.6, 0.25, 0], this.age / LASTS);
  }
}
