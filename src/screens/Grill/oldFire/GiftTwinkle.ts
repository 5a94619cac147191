import { along } from '../../../engine/along';
import { draw } from '../../../engine/draw';
import { GameObject } from '../../../engine/GameObject';
import type { Thrown } from '../../../engine/planFlight';
import { ImageAssets } from '../../../kit/ImageAssets';
import type { PictureSource, Point } from '../../../platform/contract';

/** A star on a stick that is done: it trembles where it is, and goes out. */
export class GiftTwinkle extends GameObject implements Thrown {
  readonly look: PictureSource = ImageAssets.grillingSparkle;
  readonly step = 50;
  private age = 0;
  private readonly life = draw(600, 1150);
  private readonly size: number;

  constructor({ x, y }: Point, size: number) {
    const heading = draw(0, 2 * Math.PI);
    const distance = draw(8, 20);
    const side = size * draw(0.85, 1.45);
    super(x + Math.cos(heading) * distance, y + Math.sin(heading) * distance, side, side);
    this.size = side;
    this.opacity = 0;
  }

  get isOver(): boolean {
    return this.age >= this.life;
  }

  override update(dt: number): void {
    this.age += dt;
    const share = Math.min(1, this.age / this.life);
    this.width = this.size * (1 + 0.18 * Math.sin(5.8 * Math.PI * share));
    this.height = this.width;
    this.opacity = along([0, 1, 1, 1, 1, 0], share);
  }
}
