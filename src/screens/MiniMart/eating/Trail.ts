import type { TailEffect } from '../../../api/MiniMartInfo';
import { along } from '../../../engine/along';
import { draw, drawOne } from '../../../engine/draw';
import { GameObject } from '../../../engine/GameObject';
import type { Thrown } from '../../../engine/planFlight';
import { Sky } from '../../../engine/Sky';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import type { Placement, Point, Size } from '../../../platform/contract';

/** On its way there is a sparkle at least this often. */
const APART = 0.01 * SCREEN_HEIGHT;

/** It grows out of the way, and fades a little beside it. */
export class TailSparkle extends GameObject implements Thrown<string> {
  readonly step = 40;
  private gone = 0;
  private readonly end: number;

  constructor(
    readonly look: string,
    { x, y }: Point,
    { width, height }: Size,
    effect: TailEffect,
  ) {
    const size = 1 + draw(-effect.sizeRange, effect.sizeRange);
    super(x, y, size * width, size * height);
    this.speed = effect.speed ?? 0.05;
    this.degree = effect.degree + draw(-effect.degreeRange, effect.degreeRange);
    this.end = effect.disappearDistance * SCREEN_HEIGHT;
  }

  /** Also one whose record says nothing of where it flies. */
  get isOver(): boolean {
    return !(this.speed > 0 && this.gone < this.end);
  }

  override update(dt: number): void {
    super.update(dt);
    this.gone += this.speed * dt;
  }

  override get place(): Placement {
    const share = this.gone / this.end || 0;
    const scale = along([0, 1, 1, 1, 1, 1, 1, 1, 0.93, 0.86, 0.8], share);
    const opacity = along([0, 1, 1, 1, 1, 1, 1, 1, 0.66, 0.33, 0], share);
    return { ...super.place, scaleX: scale, scaleY: scale, opacity };
  }
}

/** What is carried, with its middle. */
export interface Carried extends Point, Size {
  effect: TailEffect;
}

/** What the finest foods leave behind them: along their way, and now and then while they are held still. */
export class Trail {
  readonly behind = new Sky<string>(100);
  readonly inFront = new Sky<string>(100);
  /** So far the way is strewn. */
  private last: Point | null = null;
  private since = 0;

  /** Null while nothing is seen in the hand, or nothing so fine. */
  update(dt: number, carried: Carried | null): void {
    this.since += dt;
    if (!carried) {
      this.last = null;
      return;
    }
    const { x, y, effect } = carried;
    const way = this.last ? Math.hypot(x - this.last.x, y - this.last.y) : 0;
    if (!this.last || way >= effect.emitDistanceThreshold * SCREEN_HEIGHT) {
      const count = this.last ? Math.floor(way / APART) + effect.emitDistanceSparkleCount : 1;
      this.strew(carried, count);
      this.last = { x, y };
    }
    if (this.since > effect.emitTimeThreshold) {
      this.since = 0;
      this.strew(carried, effect.emitTimeSparkleCount);
    }
  }

  private strew({ x, y, width, height, effect }: Carried, count: number): void {
    const from = this.last ?? { x, y };
    const size = {
      width: (height * effect.size * effect.width) / effect.height,
      height: height * effect.size,
    };
    const beside = (length: number) => draw(-effect.variance, effect.variance) * length;
    for (let i = 1; i <= count; i += 1) {
      const at = {
        x: from.x + ((x - from.x) * i) / count + effect.xAdjust * width + beside(size.width),
        y: from.y + ((y - from.y) * i) / count + effect.yAdjust * height + beside(size.height),
      };
      const sparkle = new TailSparkle(drawOne(effect.images) ?? '', at, size, effect);
      if (!sparkle.isOver) this[effect.zIndex > 0 ? 'inFront' : 'behind'].toss(sparkle);
    }
  }
}
