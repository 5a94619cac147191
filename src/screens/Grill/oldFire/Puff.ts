import { draw, drawOne } from '../../../engine/draw';
import { GameObject } from '../../../engine/GameObject';
import type { Thrown } from '../../../engine/planFlight';
import { ImageAssets } from '../../../kit/ImageAssets';
import type { PictureSource, Point } from '../../../platform/contract';

const LOOKS = [ImageAssets.grillingSmoke1, ImageAssets.grillingSmoke2, ImageAssets.grillingSmoke3];

/** The thick smoke of an open fire. */
export class Puff extends GameObject implements Thrown {
  readonly look: PictureSource = drawOne(LOOKS) ?? '';
  readonly step = 60;
  private age = 0;
  private readonly life = draw(900, 1600);
  private readonly drift = draw(-18, 18);
  private readonly phase = draw(0, 2 * Math.PI);
  private readonly sway = draw(4, 11);
  private readonly rise = draw(40, 90);
  private readonly size: number;

  constructor(
    private readonly from: Point,
    size: number,
  ) {
    const side = size * draw(0.8, 1.6);
    super(from.x, from.y, side, side);
    this.size = side;
  }

  get isOver(): boolean {
    return this.age >= this.life;
  }

  override update(dt: number): void {
    this.age += dt;
    const share = Math.min(1, this.age / this.life);
    this.x = this.from.x + this.drift * share + this.sway * Math.sin(this.phase + 6 * share);
    this.y = this.from.y - this.rise * (0.2 * share + 0.8 * share ** 2);
    this.width = this.size * (1 + 0.7 * share);
    this.height = this.width;
    this.opacity = 0.95 * (1 - share) ** 2;
  }
}
