import { along } from '../../../engine/along';
import { draw } from '../../../engine/draw';
import { GameObject } from '../../../engine/GameObject';
import type { Thrown } from '../../../engine/planFlight';
import { ImageAssets } from '../../../kit/ImageAssets';
import type { Placement, Point } from '../../../platform/contract';

/** It flares up twice before it dies down. */
const SIZES = [0, 1, 0.4, 0.8, 1, 0.75, 0.5, 0.35, 0.15, 0];
const OPACITIES = [0, 1, 1, 1, 1, 0.8, 0.5, 0.2, 0];

/** A star somewhere round something new. */
export class MixTwinkle extends GameObject implements Thrown {
  readonly look = ImageAssets.miniMartComboSparkle;
  private readonly life = draw(750, 1150);
  private age = 0;

  constructor({ x, y }: Point, size: number) {
    const side = size * draw(0.85, 1.55);
    const [angle, distance] = [draw(0, 2 * Math.PI), size * draw(0.5, 3)];
    super(x + distance * Math.cos(angle), y + distance * Math.sin(angle), side, side);
  }

  get isOver(): boolean {
    return this.age >= this.life;
  }

  override update(dt: number): void {
    this.age += dt;
  }

  override get place(): Placement {
    const share = this.age / this.life;
    const scale = along(SIZES, share);
    return { ...super.place, scaleX: scale, scaleY: scale, opacity: along(OPACITIES, share) };
  }
}
