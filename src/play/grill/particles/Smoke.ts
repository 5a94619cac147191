import { draw, drawOne } from '../../../engine/draw';
import { GameObject } from '../../../engine/GameObject';
import type { Thrown } from '../../../engine/planFlight';
import { ImageAssets } from '../../../kit/ImageAssets';
import type { PictureSource, Point } from '../../../platform/contract';

export const SMOKE = [
  ImageAssets.grillingSmoke1,
  ImageAssets.grillingSmoke2,
  ImageAssets.grillingSmoke3,
];

const smoothly = (from: number, to: number, value: number) => {
  const share = Math.min(1, Math.max(0, (value - from) / (to - from)));
  return share * share * (3 - 2 * share);
};

/** A puff that rises off a food, grows and thins. */
export class Smoke extends GameObject implements Thrown {
  readonly look: PictureSource = drawOne(SMOKE) ?? '';
  readonly step = 60;
  private age = 0;
  private readonly life = draw(1000, 1800);
  private readonly phase = draw(0, 2 * Math.PI);
  private readonly sway = draw(1.4, 3.5);
  private readonly sizes: readonly [number, number];
  private readonly start: Point;
  private readonly drift = draw(-0.0015, 0.0015);
  private readonly rise = draw(0.016, 0.032);

  constructor({ x, y }: Point, size: number) {
    const heading = draw(0, 2 * Math.PI);
    const distance = size * draw(0.2, 0.6);
    const start = { x: x + Math.cos(heading) * distance, y: y + Math.sin(heading) * distance };
    super(start.x, start.y, 0, 0);
    this.start = start;
    this.sizes = [size * draw(0.08, 0.43), size * draw(1.2, 3.4)];
    this.opacity = 0;
  }

  get isOver(): boolean {
    return this.age >= this.life;
  }

  override update(dt: number): void {
    this.age += dt;
    const { age, start, phase, sway, sizes } = this;
    const share = Math.min(1, age / this.life);
    this.x = start.x + this.drift * age + sway * Math.sin(phase + share);
    this.y = start.y - this.rise * age + sway * Math.sin(1.3 * phase + share);
    this.width = sizes[0] + (sizes[1] - sizes[0]) * share ** 0.55;
    this.height = this.width;
    this.opacity = 0.62 * smoothly(0, 0.2, share) * (1 - smoothly(0.35, 0.95, share));
  }
}
