import { draw } from '../../../engine/draw';
import { GameObject } from '../../../engine/GameObject';
import type { Thrown } from '../../../engine/planFlight';
import type { PictureSource, Point } from '../../../platform/contract';

/** How something leaps off a food. Speeds and gravity are in layout units per second, times in ms. */
export interface Leap {
  vx: number;
  vy: number;
  gravity: number;
  /** How quickly the air slows it down. */
  drag: number;
  life: number;
  /** In degrees per second. */
  spin: number;
  /** The part of its life after which it fades. */
  fadesFrom: number;
  /** How large it is at its end, beside its start. */
  endSize: number;
}

/** A drop of fat, a piece of popcorn or a scrap of magic. */
export class Bit extends GameObject implements Thrown {
  readonly step = 50;
  private age = 0;
  private readonly size: number;

  constructor(
    { x, y }: Point,
    size: number,
    readonly look: PictureSource,
    private readonly leap: Leap,
  ) {
    super(x, y, size, size);
    this.size = size;
    this.vx = leap.vx;
    this.vy = leap.vy;
    if (leap.spin !== 0) this.rotation = draw(0, 360);
  }

  get isOver(): boolean {
    return this.age >= this.leap.life;
  }

  override update(dt: number): void {
    const { gravity, drag, life, spin, fadesFrom, endSize } = this.leap;
    const seconds = dt / 1000;
    const slower = Math.exp(-drag * seconds);
    this.vx *= slower;
    this.vy = this.vy * slower + gravity * seconds;
    this.x += this.vx * seconds;
    this.y += this.vy * seconds;
    this.rotation += spin * seconds;
    this.age += dt;
    const share = Math.min(1, this.age / life);
    this.width = this.size * (1 + (endSize - 1) * share);
    this.height = this.width;
    this.opacity = 1 - Math.max(0, (share - fadesFrom) / (1 - fadesFrom)) ** 2;
  }
}
