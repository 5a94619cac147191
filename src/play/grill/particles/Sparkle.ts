import { along } from '../../../engine/along';
import { draw, drawOne } from '../../../engine/draw';
import { GameObject } from '../../../engine/GameObject';
import type { Thrown } from '../../../engine/planFlight';
import type { PictureSource, Point } from '../../../platform/contract';
import { STAR_PICTURES } from '../../show/gauge/StarEntity';

/** A twinkle on something that is done. It stays where it appears. */
export class Sparkle extends GameObject implements Thrown {
  readonly look: PictureSource = drawOne(STAR_PICTURES) ?? '';
  readonly step = 50;
  private age = 0;
  private readonly life = draw(300, 700);

  constructor({ x, y }: Point, size: number) {
    const side = size * draw(0.85, 1.55);
    super(x + draw(-5, 5), y + draw(-5, 5), side, side);
    this.opacity = 0;
  }

  get isOver(): boolean {
    return this.age >= this.life;
  }

  override update(dt: number): void {
    this.age += dt;
    this.opacity = along([0, 1, 1, 1, 1, 1, 0.7, 0.4, 0], this.age / this.life);
  }
}
